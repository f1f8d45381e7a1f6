import { useState } from 'react';

import { BaseWebView } from './baseWebView';
import { openUrl } from './links';

export interface HtmlPageProps {
  html: string;
  baseUrl: string;
  title: string;
}

/** For the app's own content that needs third-party scripts. */
export function HtmlPage({ html, baseUrl, title }: HtmlPageProps) {
  const [run, setRun] = useState(0);
  // The system terminates pages to free memory, and leaves a white view.
  const restart = () => setRun(run + 1);

  return (
    <BaseWebView
      key={run}
      source={{ html, baseUrl }}
      aria-label={title}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (url === 'about:blank' || url === baseUrl || isTopFrame === false) return true;
        void openUrl(url);
        return false;
      }}
      onRenderProcessGone={restart}
      onContentProcessDidTerminate={restart}
    />
  );
}
