import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { WebView, WebViewProps } from 'react-native-webview';

import { BaseWebView } from './baseWebView';
import { isWebUrl } from './isWebUrl';
import { onKeyboardDismissal } from './keyboard';
import { openUrl } from './links';
import { openWindowsInPlace } from './pageWindows';

export interface WebPageProps {
  url: string;
  /** A page has loaded. On Android one without a title doesn't count. */
  onReady: () => void;
  /** No page could be fetched. One that the server sends in place of the right one is none of this. */
  onFail: () => void;
  /** A later page can't be loaded. Only iPhones report this, and keep the current page. */
  onLaterFail?: () => void;
}

/** Calls, e-mails and the like. Besides pages from a server, a web view shows what a page has made itself. */
const isForOtherApp = (address: string) => !/^(https?|about|blob|data):/i.test(address);

const iosWindows: WebViewProps = {
  injectedJavaScriptBeforeContentLoaded: openWindowsInPlace,
  injectedJavaScriptBeforeContentLoadedForMainFrameOnly: false,
  // Otherwise, iOS ignores a window that a page opens only after a request to its server.
  javaScriptCanOpenWindowsAutomatically: true,
};

/** An outside page, which fills its parent. Its links open in it. */
export function WebPage({ url, onReady, onFail, onLaterFail }: WebPageProps) {
  const [run, setRun] = useState(0);
  const isLoaded = useRef(false);
  const page = useRef<WebView>(null);
  const isIos = Platform.OS === 'ios';
  useEffect(
    () => onKeyboardDismissal(() => page.current?.injectJavaScript('document.activeElement?.blur(); true;')),
    [],
  );

  const staysInside: WebViewProps['onShouldStartLoadWithRequest'] = ({ url: address, isTopFrame }) => {
    // Phones refuse plain http within the app, so a link to it opens in the browser. A frame, which only iOS asks for,
    // is no link, and neither is what comes before the first page: a redirect, whose address may let anybody in.
    const isLink = isLoaded.current && isTopFrame !== false;
    const isForBrowser = isLink && /^http:/i.test(address) && !isWebUrl(address);
    if (!isForBrowser && !isForOtherApp(address)) return true;
    void openUrl(address);
    return false;
  };

  const startAgain = () => {
    if (!isLoaded.current) return onFail();
    isLoaded.current = false;
    setRun(run + 1);
  };

  return (
    <BaseWebView
      key={run}
      ref={page}
      source={{ uri: url }}
      javaScriptEnabled
      domStorageEnabled={false}
      cacheEnabled
      // On Android a link that asks for a window of its own would do nothing.
      setSupportMultipleWindows={false}
      {...(isIos && iosWindows)}
      // What Android says of a file that the page offers.
      downloadingMessage="Descargando el archivo"
      lackPermissionToDownloadMessage="Sin tu permiso no podemos guardar el archivo."
      onShouldStartLoadWithRequest={staysInside}
      onLoad={({ nativeEvent }) => {
        isLoaded.current = true;
        // An iPhone tells it before it knows the title, and not again.
        if (nativeEvent.title || isIos) onReady();
      }}
      onError={(event) => {
        // Keeps the package's own message away.
        event.preventDefault();
        const { url: address, title } = event.nativeEvent;
        // When the answer above is late, Android tries to load the address for another app, too, and loses the page.
        if (address && isForOtherApp(address)) startAgain();
        // Members can use a page before all of it has loaded. By then, it has a title.
        else if (isIos && (isLoaded.current || title)) onLaterFail?.();
        else onFail();
      }}
      // The system ends pages to win memory, mostly while the member is in another app. What is left stays white.
      onRenderProcessGone={startAgain}
      onContentProcessDidTerminate={startAgain}
    />
  );
}
