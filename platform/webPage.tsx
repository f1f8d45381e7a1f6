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
  /** On Android, pages without a title don't count. */
  onReady: () => void;
  /** Not called for an error page from the server. */
  onFail: () => void;
  /** Called if a later page can't be loaded. Only iOS reports this, and keeps the current page. */
  onLaterFail?: () => void;
}

/** The web view itself can open the schemes listed here. */
const isForOtherApp = (url: string) => !/^(https?|about|blob|data):/i.test(url);

const iosWindows: WebViewProps = {
  injectedJavaScriptBeforeContentLoaded: openWindowsInPlace,
  injectedJavaScriptBeforeContentLoadedForMainFrameOnly: false,
  // By default, iOS blocks a new window if the page first waits for a response from its server.
  javaScriptCanOpenWindowsAutomatically: true,
};

/** For external pages. */
export function WebPage({ url, onReady, onFail, onLaterFail }: WebPageProps) {
  const [run, setRun] = useState(0);
  const isLoaded = useRef(false);
  const page = useRef<WebView>(null);
  const isIos = Platform.OS === 'ios';
  useEffect(
    () => onKeyboardDismissal(() => page.current?.injectJavaScript('document.activeElement?.blur(); true;')),
    [],
  );

  const staysInside: WebViewProps['onShouldStartLoadWithRequest'] = ({ url: newUrl, isTopFrame }) => {
    // Phones block plain http within the app, so links to http pages open in the browser. Pages in frames don't (only
    // iOS calls this function for them). Redirects before the first page has loaded don't either: their URLs may let
    // anybody sign in as the member, so they must not be sent unencrypted.
    const isLink = isLoaded.current && isTopFrame !== false;
    const isForBrowser = isLink && /^http:/i.test(newUrl) && !isWebUrl(newUrl);
    if (!isForBrowser && !isForOtherApp(newUrl)) return true;
    void openUrl(newUrl);
    return false;
  };

  const restart = () => {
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
      // By default, links that open a new window do nothing on Android.
      setSupportMultipleWindows={false}
      {...(isIos && iosWindows)}
      downloadingMessage="Descargando el archivo"
      lackPermissionToDownloadMessage="Sin tu permiso no podemos guardar el archivo."
      onShouldStartLoadWithRequest={staysInside}
      onLoad={({ nativeEvent }) => {
        isLoaded.current = true;
        // iOS calls this only once, before it knows the title.
        if (nativeEvent.title || isIos) onReady();
      }}
      onError={(event) => {
        // Hides the web view's own error message.
        event.preventDefault();
        const { url: failedUrl, title } = event.nativeEvent;
        // If `staysInside` returns late, Android also tries to load URLs for other apps, and loses the page.
        if (failedUrl && isForOtherApp(failedUrl)) restart();
        // A page with a title may already be in use, even if it is still loading, so an error must not replace it.
        else if (isIos && (isLoaded.current || title)) onLaterFail?.();
        else onFail();
      }}
      // The system terminates pages to free memory, mostly while the member is in another app, and leaves a white view.
      onRenderProcessGone={restart}
      onContentProcessDidTerminate={restart}
    />
  );
}
