import { useState } from 'react';

/** State that starts with the value of a prop, and is replaced whenever the prop changes. */
export function usePropSyncedState<Value>(value: Value, isSame: (one: Value, other: Value) => boolean = Object.is) {
  const [previousProp, setPreviousProp] = useState(() => value);
  const [state, setState] = useState(() => value);
  if (!isSame(previousProp, value)) {
    setPreviousProp(() => value);
    setState((current) => (isSame(current, value) ? current : value));
  }
  return [state, setState] as const;
}
