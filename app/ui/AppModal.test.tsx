import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Keyboard, Modal, Platform, Text, View } from 'react-native';

import { AppModal } from './AppModal';
import { Loading } from './Loading';
import { TouchShield } from './TouchShield';

/** A window for each topic. One whose topic begins with the same letter stays the same window. */
const windows = (...topics: string[]) => (
  <View>
    {topics.map((topic) => (
      <AppModal key={topic[0]} topic={topic}>
        <Text>{topic}</Text>
      </AppModal>
    ))}
  </View>
);

const tell = (event: 'onShow' | 'onDismiss') => act(() => screen.UNSAFE_getByType(Modal).props[event]());
const open = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  // The last window goes.
  jest.runAllTimers();
  jest.restoreAllMocks();
});

test('in a browser a window waits until the one before it has gone', () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  render(windows('message'));
  tell('onShow');
  screen.rerender(windows('message', 'filter'));
  expect(open()).toEqual(['message']);
  screen.rerender(windows('filter'));
  expect(open()).toEqual(['filter']);

  tell('onShow');
  screen.rerender(windows('failure'));
  expect(open()).toEqual([]);
  tell('onDismiss');
  expect(open()).toEqual(['failure']);
});

test.each([
  ['second', 600, false],
  ['third', 1000, true],
])('a window does not take the %s of the taps that have opened it', (_case, time, isTouched) => {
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
      {isLoading && <Loading isInline />}
      <TouchShield />
    </View>
  );
  render(covered(true));
  act(() => jest.advanceTimersByTime(1000));
  screen.rerender(covered(false));
  expect(isShielded()).toBe(false);

  screen.rerender(covered(true));
  fireEvent(screen.getByRole('progressbar'), 'touchStart');
  screen.rerender(covered(false));
  expect(isShielded()).toBe(true);
});

test('a window within another opens over it', () => {
  const filter = (day?: boolean) => (
    <AppModal animationType="fade">
      <Text>filter</Text>
      {day && (
        <AppModal animationType="slide">
          <Text>day</Text>
        </AppModal>
      )}
    </AppModal>
  );
  render(filter());
  screen.rerender(filter(true));
  expect(open()).toEqual(['filter', 'day']);
});

test.each(['android', 'ios'] as const)('%s does not wait', (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(windows('message'));
  screen.rerender(windows('message', 'filter'));
  expect(open()).toEqual(['message', 'filter']);
});

test('an iPhone has the keyboard go before a field in the window takes the focus', () => {
  const steps: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('gone'));
  const Field = () => {
    useEffect(() => void steps.push('focused'), []);
    return null;
  };
  render(
    <AppModal>
      <Field />
    </AppModal>,
  );
  expect(steps).toEqual(['gone', 'focused']);
});
