import type { ComponentPropsWithRef } from 'react';
import { WebView } from 'react-native-webview';

export const BaseWebView = (props: ComponentPropsWithRef<typeof WebView>) => (
  <WebView
    // By default, once the app has the location permission, Android gives the member's location to every page.
    geolocationEnabled={false}
    // `react-native-webview` opens URLs that don't match this list in another app, without calling
    // `onShouldStartLoadWithRequest`.
    originWhitelist={['*']}
    // By default, whenever the keyboard opens, iOS resets the status bar to the style it had when the web view was
    // created.
    autoManageStatusBarEnabled={false}
    // Without a value, pages on iOS stop scrolling as soon as the finger is lifted. 0.998 is what iOS itself uses by
    // default.
    decelerationRate={0.998}
    {...props}
  />
);
