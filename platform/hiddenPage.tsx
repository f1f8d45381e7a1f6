import { StyleSheet } from 'react-native';

import { BaseWebView } from './baseWebView';

export interface HiddenPageProps {
  html: string;
  /** The page's cookies and requests work as if it had been loaded from this URL. */
  baseUrl: string;
  /** Runs before the page's own scripts. Must not contain "</script>". */
  script: string;
  onMessage: (text: string) => void;
  onError: (description: string) => void;
  onHttpError: (status: number) => void;
}

/** Runs scripts for the app. Change its `key` to start it again. */
export function HiddenPage({ html, baseUrl, script, onMessage, onError, onHttpError }: HiddenPageProps) {
  const origin = /^https?:\/\/[^/]+\//.exec(baseUrl)?.[0] ?? baseUrl;
  return (
    <BaseWebView
      // The script is part of the page. If the web view injected it, it might run too late on Android.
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

// With `display: 'none'`, iOS would never create the web view.
const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0 } });
