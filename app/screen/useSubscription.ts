import { useEffect, useEffectEvent } from 'react';

/** `subscribe` is only called once, so later changes to it have no effect. */
export function useSubscription<Values extends unknown[]>(
  subscribe: (listener: (...values: Values) => void) => () => void,
  listener: (...values: Values) => void,
): void {
  const notify = useEffectEvent(listener);
  const start = useEffectEvent(subscribe);

  useEffect(() => start((...values) => notify(...values)), []);
}
