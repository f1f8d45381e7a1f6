import { act, render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';

import { WebPage } from './webPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const handlers = { onReady: jest.fn(), onFail: jest.fn(), onLaterFail: jest.fn() };
const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});

const open = (system: 'android' | 'ios') => {
  jest.replaceProperty(Platform, 'OS', system);
  render(<WebPage url="https://booking.example/ana" {...handlers} />);
};

beforeEach(() => {
  jest.clearAllMocks();
  open('android');
});

const staysInside = (url: string, isTopFrame?: boolean) =>
  screen.root.props.onShouldStartLoadWithRequest({ url, isTopFrame });
const tell = (event: string, nativeEvent?: object) => {
  const preventDefault = jest.fn();
  act(() => screen.root.props[event]({ nativeEvent, preventDefault }));
  return preventDefault;
};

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
])('%s (top frame: %s) opens %s', (url, isTopFrame, place) => {
  tell('onLoad', { title: 'Citas' });
  expect(staysInside(url, isTopFrame)).toBe(place === 'inside');
  expect(openURL.mock.calls).toEqual(place === 'outside' ? [[url]] : []);
});

test('a redirect to plain http takes no address to the browser', () => {
  expect(staysInside('http://booking.example/ana', true)).toBe(true);
  expect(openURL).not.toHaveBeenCalled();
});

test('a page is ready once it has a title, and its failure is told by the screen alone', () => {
  tell('onLoad', { title: '' });
  expect(handlers.onReady).not.toHaveBeenCalled();
  tell('onLoad', { title: 'Citas' });
  expect(handlers.onReady).toHaveBeenCalledTimes(1);
  expect(tell('onError', { url: 'https://booking.example/ana' })).toHaveBeenCalled();
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
});

test('on an iPhone, which tells no title later, a page is ready as soon as it has loaded', () => {
  open('ios');
  tell('onLoad', { title: '' });
  expect(handlers.onReady).toHaveBeenCalledTimes(1);
});

test('an iPhone keeps its page if a later one fails, even before all of it has loaded', () => {
  open('ios');
  tell('onError', { url: '', title: '' });
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
  tell('onError', { url: 'https://booking.example/ana', title: 'Citas' });
  tell('onLoad', { title: '' });
  tell('onError', { url: 'https://booking.example/ana', title: '' });
  expect([handlers.onFail, handlers.onLaterFail].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});

test.each([
  ['the system has ended on Android', 'onRenderProcessGone', {}],
  ['the system has ended on iOS', 'onContentProcessDidTerminate', {}],
  ['a call has taken the place of', 'onError', { url: 'tel:6015550100' }],
])('a page that %s loads anew, but not for ever', (_case, event, nativeEvent) => {
  tell('onLoad', { title: 'Citas' });
  const ended = screen.root;
  tell(event, nativeEvent);
  expect(screen.root).not.toBe(ended);
  expect(handlers.onFail).not.toHaveBeenCalled();
  tell(event, nativeEvent);
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
});

test('Android, which would ask nobody, is kept from telling a page where the member is', () => {
  expect(screen.root.props.geolocationEnabled).toBe(false);
});
