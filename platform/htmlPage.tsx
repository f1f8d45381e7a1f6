import { useState } from 'react';

import { BaseWebView } from './baseWebView';
import { openUrl } from './links';

export interface HtmlPageProps {
  /** A whole document. */
  html: string;
  /** The address as whose page it counts. */
  baseUrl: string;
  /** What a screen reader calls it. */
  title: string;
}

/** A page that the app has written itself, for what only scripts from elsewhere can draw. It fills its parent. */
export function HtmlPage({ html, baseUrl, title }: HtmlPageProps) {
  const [run, setRun] = useState(0);
  // The system ends pages to win memory. What is left stays white.
  const startAgain = () => setRun(run + 1);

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
      onRenderProcessGone={startAgain}
      onContentProcessDidTerminate={startAgain}
    />
  );
}
