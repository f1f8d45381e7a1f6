import { useRef, useState } from 'react';

import { useIsMounted } from './useIsMounted';
import { useOnMount } from './useOnMount';
import { useReloadOnReconnect } from './useReloadOnReconnect';

/**
 * Loads what a screen shows, when it opens and with each `reload(query)`. The load that began last counts; until its
 * answer is there, the screen keeps what it had. One that throws has failed. One that has told the member already
 * why there is nothing, as `requireNetwork` does, answers nothing. A screen that stays empty then loads again by itself
 * as soon as the network is back.
 *
 * `isCurrent` is for a load that also stores something: whether it still counts, and the screen is still there.
 */
export function useLoad<Data, Query = never>(
  load: (query: Query | undefined, isCurrent: () => boolean) => Promise<Data | undefined | false>,
  onFailure: (error: unknown) => void,
) {
  const latest = useRef(0);
  const isThere = useIsMounted();
  const [data, setData] = useState<Data>();
  const [isLoading, setLoading] = useState(true);
  const [hasNothing, setNothing] = useState(false);

  async function reload(query?: Query): Promise<void> {
    const number = ++latest.current;
    const isCurrent = () => number === latest.current && isThere();
    setLoading(true);
    const { loaded, error } = await load(query, isCurrent).then(
      (answer) => ({ loaded: answer, error: undefined }),
      (failure: unknown) => ({ loaded: undefined, error: failure ?? new Error() }),
    );
    if (!isCurrent()) return;
    setLoading(false);
    setNothing(!loaded && !error);
    if (loaded) setData(loaded);
    if (error) onFailure(error);
  }

  useOnMount(reload);
  useReloadOnReconnect(hasNothing && !isLoading && data === undefined, reload);
  return { data, isLoading, reload };
}
