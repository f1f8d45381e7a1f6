/*
 * Drives the page component through a mocked web view and checks which callbacks run and which
 * URLs go to `Linking.openURL`. The tests play the native side: they call the handlers found on
 * the root element with made-up events, in the order a phone could send them. Before each test the
 * mocks are cleared and the Android variant is rendered; the iOS tests render once more, and
 * `screen` then refers to that newer render.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';

import { WebPage } from './webPage';

// The string makes the renderer create a host element of that name, so the handlers that reach the
// web view can be read from `screen.root.props`.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const handlers = { onReady: jest.fn(), onFail: jest.fn(), onLaterFail: jest.fn() };
/**
 * `clearAllMocks` empties the recorded calls before each test but keeps this implementation, so no
 * real browser is asked for.
 */
const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});

const open = (system: 'android' | 'ios') => {
  // Must come before `render`, because the component reads `Platform.OS` while it renders.
  jest.replaceProperty(Platform, 'OS', system);
  render(<WebPage url="https://booking.example/ana" {...handlers} />);
};

beforeEach(() => {
  jest.clearAllMocks();
  open('android');
});

/**
 * Looks up `screen.root` at the time of the call, so it reaches the new web view after a restart.
 */
const staysInside = (url: string, isTopFrame?: boolean) =>
  screen.root.props.onShouldStartLoadWithRequest({ url, isTopFrame });
const sendEvent = (event: string, nativeEvent?: object) => {
  // Returned so that a test can check whether the handler suppressed the default. `act` applies
  // state changes, such as a new `key`, before the next line runs.
  const preventDefault = jest.fn();
  act(() => screen.root.props[event]({ nativeEvent, preventDefault }));
  return preventDefault;
};

// An undefined `isTopFrame` counts as the top frame, because only false marks a frame. "nowhere"
// means that the web view refuses the URL and `openURL` is not called either.
test.each([
  ['https://elsewhere.example/', undefined, 'inside'],
  ['http://localhost:8080/pages/terms', true, 'inside'],
  ['http://localhost:8080.example/', true, 'outside'],
  ['http://elsewhere.example/', true, 'outside'],
  ['http://elsewhere.example/frame', false, 'inside'],
  ['about:blank', undefined, 'inside'],
  ['blob:https://booking.example/1', undefined, 'inside'],
  ['tel:6015550100', false, 'outside'],
  ['mailto:citas@booking.example', undefined, 'outside'],
  ['intent://x#Intent;scheme=https;end', undefined, 'nowhere'],
])('a link to %s (top frame: %s) opens inside or outside the app: %s', (url, isTopFrame, place) => {
  // Without this event, links to plain http would still count as redirects of the first page and
  // stay inside.
  sendEvent('onLoad', { title: 'Citas' });
  expect(staysInside(url, isTopFrame)).toBe(place === 'inside');
  expect(openURL.mock.calls).toEqual(place === 'outside' ? [[url]] : []);
});

test('a redirect to plain http before the first page has loaded does not open the browser', () => {
  expect(staysInside('http://booking.example/ana', true)).toBe(true);
  expect(openURL).not.toHaveBeenCalled();
});

test("on Android, a page is ready once it has a title, and a failure only shows the app's own message", () => {
  sendEvent('onLoad', { title: '' });
  expect(handlers.onReady).not.toHaveBeenCalled();
  sendEvent('onLoad', { title: 'Citas' });
  expect(handlers.onReady).toHaveBeenCalledTimes(1);
  expect(sendEvent('onError', { url: 'https://booking.example/ana' })).toHaveBeenCalled();
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
});

test('on iOS, a page is ready as soon as it has loaded, even without a title', () => {
  open('ios');
  sendEvent('onLoad', { title: '' });
  expect(handlers.onReady).toHaveBeenCalledTimes(1);
});

test('on iOS, the current page stays if a later one fails, even if the current one has not fully loaded', () => {
  open('ios');
  sendEvent('onError', { url: '', title: '' });
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
  sendEvent('onError', { url: 'https://booking.example/ana', title: 'Citas' });
  sendEvent('onLoad', { title: '' });
  // The second error had only a title and this one has only the finished load. Either is enough to
  // keep the page, hence one call of `onFail` and two of `onLaterFail`.
  sendEvent('onError', { url: 'https://booking.example/ana', title: '' });
  expect([handlers.onFail, handlers.onLaterFail].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});

test.each([
  ['Android has terminated', 'onRenderProcessGone', {}],
  ['iOS has terminated', 'onContentProcessDidTerminate', {}],
  ['a phone call has replaced', 'onError', { url: 'tel:6015550100' }],
])('a page that %s is loaded again, but only once', (_case, event, nativeEvent) => {
  sendEvent('onLoad', { title: 'Citas' });
  const ended = screen.root;
  sendEvent(event, nativeEvent);
  expect(screen.root).not.toBe(ended);
  expect(handlers.onFail).not.toHaveBeenCalled();
  // No `onLoad` has come since the restart, so the page counts as not loaded and the second loss
  // is a failure.
  sendEvent(event, nativeEvent);
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
});

test("external web pages on Android can't read the member's location", () => {
  expect(screen.root.props.geolocationEnabled).toBe(false);
});
