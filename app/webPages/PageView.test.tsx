/*
 * Checks when the loading cover goes away and when the page is taken out, by moving fake time
 * forward and calling the web view's own callbacks.
 */
import { act, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { PageView } from '.';

// With a plain string as the component, no native view is needed and its props can be called
// directly.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const onFail = jest.fn();
const open = (url = 'https://booking.example/') => render(<PageView url={url} onFail={onFail} />);
const page = () => screen.UNSAFE_queryByType(WebView);
const isCoveredAfter = (milliseconds: number) => {
  act(() => jest.advanceTimersByTime(milliseconds));
  return screen.queryByRole('progressbar') !== null;
};

beforeEach(() => {
  jest.useFakeTimers();
  onFail.mockClear();
});

test('the loading cover disappears shortly after the page has loaded, or after 15 seconds', () => {
  open();
  expect(isCoveredAfter(14_999)).toBe(true);
  expect(isCoveredAfter(1)).toBe(false);

  screen.unmount();
  open();
  act(() => page()!.props.onLoad({ nativeEvent: { title: 'Citas' } }));
  // The cover stays for 400 ms after loading, so it is still there at 399.
  expect([isCoveredAfter(399), isCoveredAfter(1)]).toEqual([true, false]);
  expect(page()).not.toBeNull();
});

test('nothing is shown in place of a page that fails to load or is not allowed', () => {
  open();
  act(() => page()!.props.onError({ nativeEvent: {}, preventDefault() {} }));
  expect([page(), onFail.mock.calls.length]).toEqual([null, 1]);
  expect([isCoveredAfter(399), isCoveredAfter(1)]).toEqual([true, false]);

  screen.unmount();
  // Plain http is refused before any page is rendered, and this second failure brings the count to
  // 2.
  open('http://booking.example/');
  expect([page(), onFail.mock.calls.length]).toEqual([null, 2]);
});
