import type { ComponentPropsWithRef } from 'react';
import { WebView } from 'react-native-webview';

/** The web view of the phone, as all that the app shows or runs in one has it. */
export const BaseWebView = (props: ComponentPropsWithRef<typeof WebView>) => (
  <WebView
    // Android tells every page where the member is, and asks nobody, once the app itself may know it.
    geolocationEnabled={false}
    // With a narrower list the package itself opens the other addresses, and logs those that it can't open.
    originWhitelist={['*']}
    // At each keyboard an iPhone's status bar would take on the colour that it had when the web view was made.
    autoManageStatusBarEnabled={false}
    // Without a value, an iPhone's page stops as soon as the finger leaves it. This is the system's own.
    decelerationRate={0.998}
    {...props}
  />
);
