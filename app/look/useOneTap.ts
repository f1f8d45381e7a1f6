import { useRef } from 'react';

import { PAUSE } from './TouchShield';

/**
 * Does what a press switches over, and not again at once: the second half of a double tap would switch it back.
 * Where a screen has several such things, `what` tells them apart.
 */
export function useOneTap() {
  const last = useRef<{ what?: unknown; time: number }>({ time: -PAUSE });

  return (switchOver: () => void, what?: unknown) => {
    const time = performance.now();
    const isRepeated = last.current.what === what && time - last.current.time < PAUSE;
    last.current = { what, time };
    if (!isRepeated) switchOver();
  };
}
