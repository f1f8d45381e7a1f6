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
  /**
   * Answers the PDF as Base64, or what is to be done in its place, such as the message that it was sent by e-mail.
   * Anything else is a failure.
   */
  fetch: () => Promise<string | (() => void) | undefined>;
  /** The name of its file, without an ending. */
  name: string;
  /** The phone shows it, or can't: then a message says so. */
  onShown?: (isShown: boolean) => void;
  /** When it could not be had; "error_interno" if not given. */
  failure?: Code;
  /** When the phone can't show it; the same message if not given. */
  viewFailure?: Code;
  /** The member has answered the message of either failure. */
  onFailureRead?: (failed: 'fetch' | 'view') => void;
}

/** Fetches a PDF and shows it, one at a time. The screen's frame takes `isDownloading`. */
export function useDownload({ requireNetwork, showMessage }: Messages) {
  const { run } = useBusy();
  const isThere = useIsMounted();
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
      // Behind another app the phone would not show it, and not say so. By then the idle time may be over.
      await waitUntilActive();
      setDownloading(false);
      if (!isThere() || isSessionLocked()) return;
      if (typeof document === 'function') return document();
      if (!document) return showMessage(failure, () => onFailureRead?.('fetch'));
      await mostrarArchivoBase64(document, name, ({ error }) => {
        onShown?.(!error);
        if (error) showMessage(viewFailure, () => onFailureRead?.('view'));
      });
    });

  return { isDownloading, download };
}
