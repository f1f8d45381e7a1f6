import { useRef } from 'react';

import { pushHistoryGuard } from './backButton.web';
import type { WebPageProps } from './webPage';

/** A frame. Of a page from elsewhere the browser tells only that something has loaded, which counts as ready. */
export function WebPage({ url, onReady, onFail }: WebPageProps) {
  const loads = useRef(0);

  return (
    <iframe
      src={url}
      title="Página"
      style={{ flex: 1, border: 0 }}
      onLoad={({ currentTarget }) => {
        const { contentDocument } = currentTarget;
        if (contentDocument?.title) currentTarget.title = contentDocument.title;
        loads.current += 1;
        // A link that was followed has its own entry in the browser's history.
        if (loads.current > 1) pushHistoryGuard();

        const isOwn = new URL(url).origin === location.origin;
        // In place of a page that it can't fetch the browser shows one of its own, which it lets nobody read.
        if (isOwn && !contentDocument) onFail();
        else if (contentDocument?.title !== '') onReady();
      }}
    />
  );
}
