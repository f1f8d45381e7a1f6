import { useEffect, useState } from 'react';

import { clockReading } from './clock';
import { JweActions, type JweBatchItem } from './JWEGenerator';

/** Escapes "<", because "</script>" in a batch would end the script. */
function injectedBatch(batch: readonly JweBatchItem[]): string {
  const json = JSON.stringify(batch).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  return `window.data = ${json};`;
}

/** Until the first batch, `data` is undefined and no page opens, because a page would delay the app's start. */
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
