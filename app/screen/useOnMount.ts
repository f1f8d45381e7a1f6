/*
 * Runs a callback after the first render, not after later ones.
 */
import { useEffect, useEffectEvent } from 'react';

export function useOnMount(run: () => void): void {
  const start = useEffectEvent(run);
  useEffect(() => {
    start();
  }, []);
}
