/*
 * Checks when windows open, wait, close and shield what lies in them, by rendering them and then
 * playing the system's part. A test calls `onShow` and `onDismiss` of a `Modal` through `tell`,
 * and leaves the call out where the system is meant to stay silent. Fake timers stand for the time
 * that passes meanwhile. What `open` reads is the text on display, which can differ from the
 * `visible` that the `Modal` has at that moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Modal, Platform, Text, View } from 'react-native';

import { Loading } from './Loading';
import { ScreenWindow } from './ScreenWindow';
import { TouchShield } from './TouchShield';

// The real module reads `Platform.OS` at each call, so a test can change its answer by replacing
// that property.
jest.unmock('./takesTimeToOpen');

/** A window for each topic. One whose topic begins with the same letter stays the same window. */
const windows = (...topics: string[]) => (
  <View>
    {topics.map((topic) => (
      <ScreenWindow key={topic[0]} topic={topic}>
        <Text>{topic}</Text>
      </ScreenWindow>
    ))}
  </View>
);

/**
 * `index` counts the modals in tree order, so a window within another comes after it. `act` has
 * React draw what the event changes before the next line looks at it.
 */
const tell = (event: 'onShow' | 'onDismiss', index = 0) =>
  act(() => screen.UNSAFE_getAllByType(Modal)[index]!.props[event]());
/**
 * `queryAllByText` gives an empty list where nothing is open, while `getAllByText` would throw.
 */
const open = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  // The last window goes.
  jest.runAllTimers();
  // Puts back `Platform.OS`, which the Android test replaces. Without this, tests after it would
  // run as Android too.
  jest.restoreAllMocks();
});

test('on iOS a window waits until the one before it has gone', () => {
  render(windows('message'));
  tell('onShow');
  screen.rerender(windows('message', 'filter'));
  expect(open()).toEqual(['message']);

  // No `onDismiss` is told here, so it is the passing of 500 ms that lets the next window open.
  screen.rerender(windows('filter'));
  expect(open()).toEqual([]);
  act(() => jest.advanceTimersByTime(500));
  expect(open()).toEqual(['filter']);

  tell('onShow');
  // "filter" and "failure" share their first letter and so their key: one window changes its
  // topic, and has to close before it opens with the new one.
  screen.rerender(windows('failure'));
  expect(open()).toEqual([]);
  tell('onDismiss');
  expect(open()).toEqual(['failure']);
});

// The time is when the shield must still be up; 100 ms later it must be gone. Untouched it ends
// between 600 and 700 ms, and with a touch at 500 ms between 1000 and 1100 ms.
test.each([
  ['second', 600, false],
  ['third', 1000, true],
])('a window does not take the %s of the taps that have opened it', (_case, time, isTouched) => {
  // `TouchShield` is in the tree all the time, and has a `View` in it only while it is up.
  const shields = () => screen.UNSAFE_getByType(TouchShield).findAllByType(View);
  render(windows('message'));
  act(() => jest.advanceTimersByTime(500));
  if (isTouched) shields()[0]!.props.onTouchStart();
  act(() => jest.advanceTimersByTime(time - 500));
  expect(shields()).toHaveLength(1);
  act(() => jest.advanceTimersByTime(100));
  expect(shields()).toHaveLength(0);
});

test('what comes to light when loading ends does not take a tap that goes on', () => {
  const isShielded = () => screen.UNSAFE_getByType(TouchShield).findAllByType(View).length > 0;
  const covered = (isLoading: boolean) => (
    <View>
      {isLoading && <Loading behindMessage />}
      <TouchShield />
    </View>
  );
  render(covered(true));
  act(() => jest.advanceTimersByTime(1000));
  screen.rerender(covered(false));
  // Nobody has touched the loading screen, so its end raises no shield and the first tap counts.
  expect(isShielded()).toBe(false);

  screen.rerender(covered(true));
  fireEvent(screen.getByRole('progressbar'), 'touchStart');
  screen.rerender(covered(false));
  expect(isShielded()).toBe(true);
});

test('a window within another opens over it, and on iOS goes without a movement', () => {
  const filter = (day?: boolean) => (
    <ScreenWindow animationType="fade">
      <Text>filter</Text>
      {day && (
        <ScreenWindow animationType="slide">
          <Text>day</Text>
        </ScreenWindow>
      )}
    </ScreenWindow>
  );
  const movements = () => screen.UNSAFE_getAllByType(Modal).map(({ props }) => props.animationType);
  render(filter());
  tell('onShow');
  screen.rerender(filter(true));
  // Until the inner window has reported that it shows, it keeps the movement it was given.
  expect([open(), movements()]).toEqual([['filter', 'day'], ['fade', 'slide']]);
  tell('onShow', 1);
  expect(movements()).toEqual(['fade', 'none']);
});

test('on iOS a window closes only once it has opened, and can have another text by then', () => {
  const notice = (props: object) => (
    <ScreenWindow {...props}>
      <Text>notice</Text>
    </ScreenWindow>
  );
  const isThere = () => screen.UNSAFE_getByType(Modal).props.visible;
  render(notice({ topic: 'offline' }));
  // The window is still opening, as no `onShow` has been told. The new topic must not close it.
  screen.rerender(notice({ topic: 'failure' }));
  expect([open(), isThere()]).toEqual([['notice'], true]);

  screen.rerender(notice({ visible: false }));
  // The content goes at once, but the `Modal` has to stay visible until `onShow`, and closes after
  // that.
  expect([open(), isThere()]).toEqual([[], true]);
  tell('onShow');
  expect(isThere()).toBe(false);
});

test('on iOS a window that was left out is opened again until it shows', () => {
  const opened = jest.fn();
  // Its effect runs once for each mount, so the calls of `opened` count how often the window was
  // opened.
  const Content = () => {
    useEffect(opened, []);
    return null;
  };
  render(
    <ScreenWindow>
      <Content />
    </ScreenWindow>,
  );
  // With no `onShow` in 4500 ms the content is mounted a second time. After `onShow` the same
  // stretch adds no mount.
  act(() => jest.advanceTimersByTime(4500));
  expect(opened).toHaveBeenCalledTimes(2);
  tell('onShow');
  act(() => jest.advanceTimersByTime(4500));
  expect(opened).toHaveBeenCalledTimes(2);
});

test('on iOS a window that does not open holds up the next one for a moment only', () => {
  render(windows('message'));
  screen.rerender(windows('message', 'filter'));
  expect(open()).toEqual(['message']);
  // The first window never reports `onShow`, yet after 3000 ms the second no longer waits for it.
  act(() => jest.advanceTimersByTime(3000));
  expect(open()).toEqual(['message', 'filter']);
});

test('Android does not wait', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(windows('message'));
  tell('onShow');
  screen.rerender(windows('message', 'filter'));
  expect(open()).toEqual(['message', 'filter']);
});
