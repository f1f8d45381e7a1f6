import { useEffect, useState } from 'react';

import { clockReading } from './clock';
import { JweActions, type JweBatchItem } from './JWEGenerator';

/** Written so that it can stand inside a page: "</script>" in a batch would end the page's script. */
function injectedBatch(batch: readonly JweBatchItem[]): string {
  const json = JSON.stringify(batch).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  return `window.data = ${json};`;
}

/**
 * The state of one worker, which it keeps registered while it is mounted. Each `key` stands for a page of its own.
 * There is none before the first batch: eight of them would hold up the app's start.
 */
export function useJwe() {
  const [containerKey] = useState(clockReading);
  const [page, setPage] = useState<{ key: number; data?: string }>({ key: 0 });

  useEffect(() => {
    const suscribeForGenerateData = (batch: JweBatchItem[]) => {
      try {
        const data = injectedBatch(batch);
        setPage(({ key }) => ({ key: key + 1, data }));
      } catch {
        console.log('Error in suscribeForGenerateData');
      }
    };
    JweActions.subscribeToRequest({ containerKey, callback: suscribeForGenerateData });
    return () => JweActions.unsuscribeToRequest(containerKey);
  }, [containerKey]);

  const reload = () => setPage(({ key, data }) => ({ key: key + 1, data }));
  return { containerKey, ...page, reload };
}
