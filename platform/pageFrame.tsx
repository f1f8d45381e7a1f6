import { WebView, type WebViewProps } from 'react-native-webview';

/** The web view of the phone, as all that the app shows or runs in one has it. */
export const PageFrame = (props: WebViewProps) => (
  <WebView
    // Android tells every page where the member is, and asks nobody, once the app itself may know it.
    geolocationEnabled={false}
    // With a narrower list the package itself opens the other addresses, and logs those that it can't open.
    originWhitelist={['*']}
    {...props}
  />
);
