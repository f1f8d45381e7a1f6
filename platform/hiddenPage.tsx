import { StyleSheet } from 'react-native';

import { BaseWebView } from './baseWebView';

export interface HiddenPageProps {
  html: string;
  /** The address that the page counts as its own: its cookies and requests belong there. */
  baseUrl: string;
  /** Runs before anything of the page does. Must not hold a "</script>". */
  script: string;
  /** What the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage: (text: string) => void;
  /** The page could not be loaded, or the system has ended it. */
  onError: (description: string) => void;
  onHttpError: (status: number) => void;
}

/** A page that works for the app without being seen. Another `key` makes a fresh one. */
export function HiddenPage({ html, baseUrl, script, onMessage, onError, onHttpError }: HiddenPageProps) {
  const origin = /^https?:\/\/[^/]+\//.exec(baseUrl)?.[0] ?? baseUrl;
  return (
    <BaseWebView
      // The script travels inside the page. Injected by the web view, it may come too late on Android.
      source={{ html: `<!DOCTYPE html><script>${script}</script>${html}`, baseUrl }}
      containerStyle={styles.hidden}
      javaScriptEnabled
      domStorageEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      cacheEnabled
      mixedContentMode="never"
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank' || url.startsWith(origin)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      onRenderProcessGone={() => onError('The web view has ended')}
      onContentProcessDidTerminate={() => onError('The web view has ended')}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent.statusCode)}
    />
  );
}

// With `display: 'none'` iOS would never create the web view.
const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0 } });
