import { useRef } from 'react';

import { DOUBLE_TAP_MS } from './TouchShield';

/**
 * Does what a press switches over, and not again at once: the second half of a double tap would switch it back.
 * Where a screen has several such things, `what` tells them apart.
 */
export function usePreventDoubleTap() {
  const last = useRef<{ what?: unknown; time: number }>({ time: -DOUBLE_TAP_MS });

  return (switchOver: () => void, what?: unknown) => {
    const time = performance.now();
    const isRepeated = last.current.what === what && time - last.current.time < DOUBLE_TAP_MS;
    last.current = { what, time };
    if (!isRepeated) switchOver();
  };
}
