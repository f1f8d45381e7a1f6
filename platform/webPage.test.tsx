import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { WebPage } from './webPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const handlers = { onReady: jest.fn(), onFail: jest.fn() };
const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});

beforeEach(() => {
  jest.clearAllMocks();
  render(<WebPage url="https://booking.example/ana" {...handlers} />);
});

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
  ['tel:6015550100', true, 'outside'],
  ['mailto:citas@booking.example', undefined, 'outside'],
  ['intent://x#Intent;scheme=https;end', undefined, 'nowhere'],
])('%s (top frame: %s) opens %s', (url, isTopFrame, place) => {
  expect(screen.root.props.onShouldStartLoadWithRequest({ url, isTopFrame })).toBe(place === 'inside');
  expect(openURL.mock.calls).toEqual(place === 'outside' ? [[url]] : []);
});

test('a page is ready once it has a title, and its failure is told by the screen alone', () => {
  tell('onLoad', { title: '' });
  expect(handlers.onReady).not.toHaveBeenCalled();
  tell('onLoad', { title: 'Citas' });
  expect(handlers.onReady).toHaveBeenCalledTimes(1);
  expect(tell('onError')).toHaveBeenCalled();
  expect(handlers.onFail).toHaveBeenCalledTimes(1);
});

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a page that the system has ended loads anew, but not for ever (%s)',
  (event) => {
    tell('onLoad', { title: 'Citas' });
    const ended = screen.root;
    tell(event);
    expect(screen.root).not.toBe(ended);
    expect(handlers.onFail).not.toHaveBeenCalled();
    tell(event);
    expect(handlers.onFail).toHaveBeenCalledTimes(1);
  },
);
