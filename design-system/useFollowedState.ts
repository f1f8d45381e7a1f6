import { useState } from 'react';

/**
 * State that begins with the owner's value and is replaced whenever the owner passes another one. With `isSame`, a new
 * value that says the same as the state leaves it untouched.
 */
export function useFollowedState<Value>(value: Value, isSame: (one: Value, other: Value) => boolean = Object.is) {
  const [owners, setOwners] = useState(() => value);
  const [state, setState] = useState(() => value);
  if (!Object.is(owners, value)) {
    setOwners(() => value);
    setState((current) => (isSame(current, value) ? current : value));
  }
  return [state, setState] as const;
}
