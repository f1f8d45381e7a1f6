/*
 * Connects one hidden page with the shared queue in `JweActions`. `useJwe` registers the worker
 * and supplies each batch as `data` with a new `key`, which makes React discard the old page and
 * open another. The page's messages return here and are passed on under this worker's
 * `containerKey`.
 */
import { settings } from '@/core/environment/settings';
import { HiddenPage } from '@/platform/hiddenPage';

import { errors } from './errors';
import { JweActions } from './JWEGenerator';
import { cdns, environments, urls } from './urls';
import { useJwe } from './useJwe';
import { workerPage } from './workerPage';

interface JweProps {
  cdn?: string;
  environment?: string;
}

/** A hidden worker that encrypts requests for the relay. Each batch runs in a new page. */
export function Jwe({ cdn = cdns.JSDELIVR, environment }: JweProps) {
  const { containerKey, key, data, reload } = useJwe();
  // Any value other than "prod", including undefined, selects the key of the "pre" environment.
  const publicKeyUrl = environment === environments.prod ? urls.PUBLIC_KEY_PEM_PROD : urls.PUBLIC_KEY_PEM_PRE;

  const onMessage = (text: string) => {
    const message = readMessage(text);
    switch (message?.event) {
      case 'success':
        void JweActions.notifyJweReady({ containerKey, reqKey: message.data.key, jwe: message.data.jwe });
        break;
      case 'error':
        JweActions.notifyError({ containerKey, reqKey: message.data.key, error: message.data.error });
        break;
      case 'info':
        // The message can contain the public key after a colon. Leave it out of the log.
        console.log(message.data.message.split(':')[0]);
        // The page started without its batch. Reloading mounts a new page with the same data, so
        // the requests keep waiting and are not lost.
        if (message.data.message === 'NO HAY DATA') reload();
        break;
    }
  };

  // No request has the key "onError". It tells `notifyError` that the page itself has failed,
  // which ends the whole batch and frees the worker.
  const onError = (message: string) =>
    JweActions.notifyError({ containerKey, reqKey: errors.onError, error: { name: errors.onError, message } });

  if (data === undefined) return null;
  return (
    <HiddenPage
      key={key}
      html={workerPage({
        joseCdnUrl: cdn === cdns.JSDELIVR ? urls.JSDELIVR : urls.CLOUDFLARE,
        publicKeyUrl,
        integrity: settings.MODULE_INTEGRITY,
      })}
      baseUrl={publicKeyUrl}
      script={data}
      onMessage={onMessage}
      onError={onError}
      onHttpError={(status) => console.log(`The relay's page was answered with ${status}`)}
    />
  );
}

type PageMessage =
  | { event: 'success'; data: { key: string; jwe?: string } }
  | { event: 'error'; data: { key: string; error: { name: string; message: string } } }
  | { event: 'info'; data: { message: string } };

function readMessage(text: string): PageMessage | undefined {
  try {
    const message = JSON.parse(text);
    // Valid JSON without `data`, such as null or a number, is ignored like unreadable text.
    return message?.data ? message : undefined;
  } catch {
    return undefined;
  }
}
