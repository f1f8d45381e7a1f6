/*
 * Checks what happens when a payment page has loaded and then reports a loading error, which
 * differs by system: iOS keeps the page open, while Android shows a message and leaves for
 * "PlanPremium".
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import { advanceTimers, renderScreen, routeInFront } from '@/app/screen/renderScreen';

import { WebPagarFactura } from './WebPagarFactura';

// A plain element name replaces the native view, so the test can find it and call its event
// handlers itself.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const item = { id: 2, nombre: 'PSE', icon: '', url: 'https://payment.example/' };

test.each([
  ['ios', 'stays open with the input', 'WebPagarFactura'],
  ['android', 'closes after a message', 'PlanPremium'],
] as const)('on %s, a payment page that opens a broken page %s', async (system, _outcome, route) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', system);
  renderScreen('WebPagarFactura', WebPagarFactura, { params: { item } });
  const page = screen.UNSAFE_getByType(WebView);
  // The load must come first: the case is an error after a page has already been shown.
  act(() => page.props.onLoad({ nativeEvent: { title: 'PSE' } }));
  act(() => page.props.onError({ nativeEvent: { url: item.url, title: 'PSE' }, preventDefault() {} }));

  fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
  // Gives the message time to disappear and the navigation time to finish.
  await advanceTimers(400);
  expect(screen.queryByText(/inconvenientes/)).toBeNull();
  expect(routeInFront().name).toBe(route);
  expect(screen.UNSAFE_queryByType(WebView) !== null).toBe(system === 'ios');
});
