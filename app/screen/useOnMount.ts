import { useEffect, useEffectEvent } from 'react';

/** Runs once, when the screen is first shown. */
export function useOnMount(run: () => void): void {
  const start = useEffectEvent(run);
  useEffect(() => {
    start();
  }, []);
}
