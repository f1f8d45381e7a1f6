import { render } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { HiddenPage } from './hiddenPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('the page is created, although nobody sees it, and stays with its own server', () => {
  const handlers = { onMessage: jest.fn(), onError: jest.fn(), onHttpError: jest.fn() };
  const { root } = render(<HiddenPage html="" baseUrl="https://relay.example/jwe" script="" {...handlers} />);
  const { containerStyle, onShouldStartLoadWithRequest: mayLoad } = root.props;
  // The system leaves out a view that is not displayed.
  expect(StyleSheet.flatten(containerStyle).display).toBeUndefined();
  const addresses = ['about:blank', 'https://relay.example/jwe', 'https://relay.example.org/', 'http://relay.example/'];
  expect(addresses.map((url) => mayLoad({ url }))).toEqual([true, true, false, false]);
});
