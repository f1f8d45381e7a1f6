import { useEffect, useEffectEvent } from 'react';

/**
 * Listens for as long as the screen lives: `useSubscription(onAppState, refresh)`.
 * `subscribe` answers the function that ends the subscription, and counts as it is at first.
 */
export function useSubscription<Values extends unknown[]>(
  subscribe: (listener: (...values: Values) => void) => () => void,
  listener: (...values: Values) => void,
): void {
  const hear = useEffectEvent(listener);
  const start = useEffectEvent(subscribe);

  useEffect(() => start((...values) => hear(...values)), []);
}
