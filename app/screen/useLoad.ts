import { useRef, useState } from 'react';

import { useIsMounted } from './useIsMounted';
import { useOnMount } from './useOnMount';
import { useReloadOnReconnect } from './useReloadOnReconnect';

/**
 * If the member already knows why there is no data, for example from `requireNetwork`, `load` returns undefined or
 * false instead of throwing. A screen without data then loads again when the network is back.
 * If `load` also stores something, it has to check `isCurrent()` first.
 */
export function useLoad<Data, Query = never>(
  load: (query: Query | undefined, isCurrent: () => boolean) => Promise<Data | undefined | false>,
  onFailure: (error: unknown) => void,
) {
  const latestNumber = useRef(0);
  const isMounted = useIsMounted();
  const [data, setData] = useState<Data>();
  const [isLoading, setLoading] = useState(true);
  const [hasNoResult, setHasNoResult] = useState(false);

  async function reload(query?: Query): Promise<void> {
    const number = ++latestNumber.current;
    const isCurrent = () => number === latestNumber.current && isMounted();
    setLoading(true);
    const { loaded, error } = await load(query, isCurrent).then(
      (answer) => ({ loaded: answer, error: undefined }),
      (failure: unknown) => ({ loaded: undefined, error: failure ?? new Error() }),
    );
    if (!isCurrent()) return;
    setLoading(false);
    setHasNoResult(!loaded && !error);
    if (loaded) setData(loaded);
    if (error) onFailure(error);
  }

  useOnMount(reload);
  useReloadOnReconnect(hasNoResult && !isLoading && data === undefined, reload);
  return { data, isLoading, reload };
}
