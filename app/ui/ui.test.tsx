/*
 * Checks the shared interface parts through what they render or return: the size and colours of
 * the status bar, the header buttons, the loading and download covers, SVG images and the reduced
 * motion hook. Platform and network behaviour is replaced inside single tests, and the hook after
 * each test puts the replaced parts back, so that the order of the tests does not matter. Buttons
 * are found by their Spanish accessibility names, so a changed label fails here too.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Modal, Platform, StyleSheet } from 'react-native';

import * as network from '@/platform/network';

import { HeaderGeneral, Loading, PantallaDescarga, SvgImage } from '.';
import { getStatusBarColors, iosBarHeight } from './GeneralStatusBarColor';

afterEach(() => jest.restoreAllMocks());

// The heights sit on both sides of each step: 669 and 670, 850 and 851, then 1099, 1100 and 1101.
test.each([
  [669, 20],
  [670, 47],
  [850, 47],
  [851, 60],
  [1099, 60],
  [1100, 47],
  [1101, 25],
])('in a window %i points high, the iOS status bar is %i points high', (windowHeight, barHeight) => {
  expect(iosBarHeight(windowHeight)).toBe(barHeight);
});

// Each row drops the strongest prop of the row before, which pins the precedence: solid, then
// onBoarding, then gradient.
test.each([
  [{ solid: true, onBoarding: true, gradient: true }, '#0098DA'],
  [{ onBoarding: true, gradient: true }, '#f0f0f0'],
  [{ gradient: true }, '#01D4FF'],
  [{}, '#ffffff'],
])('with the props %j, the gradient of the status bar ends in %s', (variant, color) => {
  expect(getStatusBarColors(variant)[2]).toBe(color);
});

test('the back arrow closes the screen if there is no back handler', () => {
  const back = jest.fn();
  const close = jest.fn();
  const header = render(<HeaderGeneral isVisibleBack isVisibleClose onPressBack={back} onPressClose={close} />);
  fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
  // One call without arguments for back, so the press event is not passed on, and no call for
  // close.
  expect([back, close].map((action) => action.mock.calls)).toEqual([[[]], []]);

  header.rerender(<HeaderGeneral isVisibleBack isVisibleClose onPressClose={close} />);
  fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  // One call comes from the arrow, which falls back to the close handler, and one from the close
  // button.
  expect(close).toHaveBeenCalledTimes(2);
});

test.each([
  ['android', false, 1],
  ['android', true, 0],
  ['ios', false, 0],
] as const)('on %s, with isInline = %s, the loading cover opens %i modals', (os, isInline, windows) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<Loading isInline={isInline} />);
  expect(screen.getByRole('progressbar', { name: 'Cargando' })).toBeTruthy();
  expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(windows);
});

test('the opacity of an SVG image is applied only once', () => {
  render(<SvgImage fileSvg="<svg><path d='M0 0h9v9z'/></svg>" style={{ opacity: 0.5 }} />);
  const { props, children } = screen.toJSON();
  expect([StyleSheet.flatten(props.style).opacity, children[0].props.opacity]).toEqual([0.5, undefined]);
});

test('the download cover is hidden while the phone is offline', () => {
  jest.useFakeTimers();
  // Does nothing until the component subscribes during render; the spy then swaps in a function
  // that feeds the listener.
  let report = (_isConnected: boolean | null) => {};
  jest.spyOn(network, 'onNetworkState').mockImplementation((listener) => {
    report = (isConnected) => listener({ type: 'wifi', isConnected, isInternetReachable: null, details: null });
    return () => {};
  });
  render(<PantallaDescarga isVisible />);
  // Null means that the state is not known yet, and it counts as online.
  const seen = [null, false, true].map((isConnected) => {
    act(() => report(isConnected));
    return screen.queryByText('Descargando') !== null;
  });
  expect(seen).toEqual([true, false, true]);
});

test('the reduced motion setting is known from the first render', async () => {
  const { useReducedMotion } = jest.requireActual('./useReducedMotion');
  // Lets the pending reads of the phone's settings finish before the hook renders for the first
  // time.
  await act(async () => {});
  const seen: boolean[] = [];
  renderHook(() => void seen.push(useReducedMotion()));
  expect(seen[0]).toBe(false);
});
