import { useRef } from 'react';

import { pushHistoryGuard } from './backButton.web';
import type { WebPageProps } from './webPage';

/** For pages of other sites, the browser only reports that something has loaded. This counts as ready. */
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
        // The member has followed a link, which has added an entry to the browser's history.
        if (loads.current > 1) pushHistoryGuard();

        const isOwn = new URL(url).origin === location.origin;
        // If a page can't be loaded, the browser shows its own error page, which the app can't access.
        if (isOwn && !contentDocument) onFail();
        else if (contentDocument?.title !== '') onReady();
      }}
    />
  );
}
