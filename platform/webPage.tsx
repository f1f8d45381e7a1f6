import { useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

import { openAddress } from './links';
import { isPageAddress } from './pageAddress';

export interface WebPageProps {
  url: string;
  /** A page has loaded, and has a title. */
  onReady: () => void;
  /** No page could be fetched. One that the server sends in place of the right one is none of this. */
  onFail: () => void;
}

/** Calls, e-mails and plain http leave for the app that the phone has for them. */
const staysInside: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
  // Only iOS asks for the frames within the page, and only iOS says which it is.
  if (isTopFrame === false || url === 'about:blank' || isPageAddress(url)) return true;
  void openAddress(url);
  return false;
};

/** An outside page, which fills its parent. Its links open in it. */
export function WebPage({ url, onReady, onFail }: WebPageProps) {
  const [run, setRun] = useState({ number: 0, isLoaded: false });

  // The system ends pages to win memory, mostly while the member is in another app. What is left of them stays white.
  const onEnded = () => {
    if (run.isLoaded) setRun({ number: run.number + 1, isLoaded: false });
    else onFail();
  };

  return (
    <WebView
      key={run.number}
      source={{ uri: url }}
      javaScriptEnabled
      domStorageEnabled={false}
      cacheEnabled
      // On Android a link that asks for a window of its own would do nothing.
      setSupportMultipleWindows={false}
      // With a narrower list the package itself opens the other addresses, and logs those that it can't open.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={staysInside}
      onLoad={({ nativeEvent }) => {
        setRun({ ...run, isLoaded: true });
        if (nativeEvent.title) onReady();
      }}
      onError={(event) => {
        // Keeps the package's own message away.
        event.preventDefault();
        onFail();
      }}
      onRenderProcessGone={onEnded}
      onContentProcessDidTerminate={onEnded}
    />
  );
}
