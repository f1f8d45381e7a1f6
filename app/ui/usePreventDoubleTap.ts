import { useRef } from 'react';

import { DOUBLE_TAP_MS } from './TouchShield';

/** A double tap would toggle twice. `target` tells several toggles on one screen apart. */
export function usePreventDoubleTap() {
  const last = useRef<{ target?: unknown; time: number }>({ time: -DOUBLE_TAP_MS });

  return (toggle: () => void, target?: unknown) => {
    const time = performance.now();
    const isRepeated = last.current.target === target && time - last.current.time < DOUBLE_TAP_MS;
    last.current = { target, time };
    if (!isRepeated) toggle();
  };
}
