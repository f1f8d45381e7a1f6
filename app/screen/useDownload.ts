import { useState } from 'react';

import { waitUntilActive } from '@/platform/appState';
import { mostrarArchivoBase64 } from '@/services/documents';

import { isSessionLocked } from '../routes';
import { useBusy } from './useBusy';
import { useIsMounted } from './useIsMounted';
import type { useMessage } from './useMessage';

type Messages = Pick<ReturnType<typeof useMessage>, 'requireNetwork' | 'showMessage'>;
type Code = Parameters<Messages['showMessage']>[0];

interface Download {
  /** Returns the PDF as Base64, or a function to call instead. Anything else counts as a failure. */
  fetch: () => Promise<string | (() => void) | undefined>;
  /** The file name without its extension. */
  name: string;
  onShown?: (isShown: boolean) => void;
  failure?: Code;
  /** The message if the phone can't show the PDF. */
  viewFailure?: Code;
  onFailureRead?: (failed: 'fetch' | 'view') => void;
}

export function useDownload({ requireNetwork, showMessage }: Messages) {
  const { run } = useBusy();
  const isMounted = useIsMounted();
  const [isDownloading, setDownloading] = useState(false);

  const download = ({
    fetch,
    name,
    onShown,
    failure = 'error_interno',
    viewFailure = failure,
    onFailureRead,
  }: Download) =>
    run(async () => {
      if (!(await requireNetwork())) return;
      setDownloading(true);
      const document = await fetch().catch((error: Error) => console.log('useDownload:', error.name));
      // In the background, the phone would silently fail to show the PDF.
      await waitUntilActive();
      setDownloading(false);
      if (!isMounted() || isSessionLocked()) return;
      if (typeof document === 'function') return document();
      if (!document) return showMessage(failure, () => onFailureRead?.('fetch'));
      await mostrarArchivoBase64(document, name, ({ error }) => {
        onShown?.(!error);
        if (error) showMessage(viewFailure, () => onFailureRead?.('view'));
      });
    });

  return { isDownloading, download };
}
