/*
 * Keeps local state that is replaced when the owner passes a different value.
 */
import { useState } from 'react';

export function usePropSyncedState<Value>(value: Value, isSame: (one: Value, other: Value) => boolean = Object.is) {
  // Values are wrapped in functions here and below, so that a function given as a value is stored
  // and not called.
  const [previousProp, setPreviousProp] = useState(() => value);
  const [state, setState] = useState(() => value);
  // Compares with the previous prop and not with the state: after a local change from `Bogotá` to
  // `Cali`, another render with `Bogotá` keeps `Cali`. Setting state during rendering makes React
  // render again before the children see the old value.
  if (!isSame(previousProp, value)) {
    setPreviousProp(() => value);
    setState((current) => (isSame(current, value) ? current : value));
  }
  return [state, setState] as const;
}
