import { useState } from 'react';

/**
 * State that begins with the owner's value and is replaced whenever the owner passes another one. `isSame` tells which
 * values count as the same one.
 */
export function usePropSyncedState<Value>(value: Value, isSame: (one: Value, other: Value) => boolean = Object.is) {
  const [owners, setOwners] = useState(() => value);
  const [state, setState] = useState(() => value);
  if (!isSame(owners, value)) {
    setOwners(() => value);
    setState((current) => (isSame(current, value) ? current : value));
  }
  return [state, setState] as const;
}
