import { useEffect, useEffectEvent } from 'react';

/**
 * Subscribes while the screen is mounted: `useSubscription(onAppState, refresh)`.
 * `subscribe` has to return the function to unsubscribe. It is only called once, so later changes to it have no effect.
 */
export function useSubscription<Values extends unknown[]>(
  subscribe: (listener: (...values: Values) => void) => () => void,
  listener: (...values: Values) => void,
): void {
  const notify = useEffectEvent(listener);
  const start = useEffectEvent(subscribe);

  useEffect(() => start((...values) => notify(...values)), []);
}
