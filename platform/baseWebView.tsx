import type { ComponentPropsWithRef } from 'react';
import { WebView } from 'react-native-webview';

export const BaseWebView = (props: ComponentPropsWithRef<typeof WebView>) => (
  <WebView
    // By default, once the app has the location permission, Android gives the member's location to every page.
    geolocationEnabled={false}
    // URLs that don't match this list open in another app, without a call to `onShouldStartLoadWithRequest`.
    originWhitelist={['*']}
    // By default, iOS resets the style of the status bar whenever the keyboard opens.
    autoManageStatusBarEnabled={false}
    // Without a value, pages on iOS stop scrolling when the finger is lifted. 0.998 is the default of iOS itself.
    decelerationRate={0.998}
    {...props}
  />
);
