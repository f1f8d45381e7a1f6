/*
 * Renders the phone's `HiddenPage` with a stubbed web view and reads the props it passes on, so
 * the checks cover its style and its URL filter without loading a page.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { HiddenPage } from './hiddenPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('the hidden page is created, and can open only URLs of its own server', () => {
  const handlers = { onMessage: jest.fn(), onError: jest.fn(), onHttpError: jest.fn() };
  const { root } = render(<HiddenPage html="" baseUrl="https://relay.example/jwe" script="" {...handlers} />);
  const { containerStyle, onShouldStartLoadWithRequest: mayLoad } = root.props;
  // With `display: 'none'`, iOS would never create the web view.
  expect(StyleSheet.flatten(containerStyle).display).toBeUndefined();
  const urls = ['about:blank', 'https://relay.example/jwe', 'https://relay.example.org/', 'http://relay.example/'];
  expect(urls.map((url) => mayLoad({ url }))).toEqual([true, true, false, false]);
});
