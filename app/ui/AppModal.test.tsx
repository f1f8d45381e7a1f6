/*
 * Tests when modals open, wait and ignore touches. `modals` renders one `AppModal` per topic,
 * keyed by first letter, so a rerender can either add a second modal or change the topic of an
 * existing one. Native show and dismiss events are triggered by hand, and fake timers move the
 * touch shield through its time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Keyboard, Modal, Platform, Text, View } from 'react-native';

import { AppModal } from './AppModal';
import { Loading } from './Loading';
import { TouchShield } from './TouchShield';

/** Topics with the same first letter reuse the same modal. */
const modals = (...topics: string[]) => (
  <View>
    {topics.map((topic) => (
      <AppModal key={topic[0]} topic={topic}>
        <Text>{topic}</Text>
      </AppModal>
    ))}
  </View>
);

const triggerModalEvent = (event: 'onShow' | 'onDismiss') => act(() => screen.UNSAFE_getByType(Modal).props[event]());
const visibleTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  // Let the last touch shield expire, so that the next test starts without one.
  jest.runAllTimers();
  // Also puts back `Platform.OS`, which some tests replace.
  jest.restoreAllMocks();
});

test('in a browser, a modal waits until the previous one has closed', () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  render(modals('message'));
  // In a browser this event marks the slot as taken, which is what makes the next modal wait.
  triggerModalEvent('onShow');
  screen.rerender(modals('message', 'filter'));
  expect(visibleTexts()).toEqual(['message']);
  // Removing 'message' unmounts its modal and frees the slot, so 'filter' can open.
  screen.rerender(modals('filter'));
  expect(visibleTexts()).toEqual(['filter']);

  triggerModalEvent('onShow');
  // 'failure' shares its first letter with 'filter', so the same modal changes topic. It holds the
  // slot itself and must close first; the dismiss event then lets it reopen.
  screen.rerender(modals('failure'));
  expect(visibleTexts()).toEqual([]);
  triggerModalEvent('onDismiss');
  expect(visibleTexts()).toEqual(['failure']);
});

// Times are milliseconds after opening. Untouched, the shield is still there at 600 and gone at
// 700. A touch at 500 prolongs it: it is still there at 1000 and gone at 1100.
test.each([
  ['second', 600, false],
  ['third', 1000, true],
])('if a modal opens during several quick taps, the %s tap does not reach its content', (_case, time, isTouched) => {
  // The shield contains a `View` only while it blocks touches.
  const shields = () => screen.UNSAFE_getByType(TouchShield).findAllByType(View);
  render(modals('message'));
  act(() => jest.advanceTimersByTime(500));
  if (isTouched) shields()[0]!.props.onTouchStart();
  act(() => jest.advanceTimersByTime(time - 500));
  expect(shields()).toHaveLength(1);
  act(() => jest.advanceTimersByTime(100));
  expect(shields()).toHaveLength(0);
});

test('the second half of a double tap is ignored if the loading cover disappears in between', () => {
  const isShielded = () => screen.UNSAFE_getByType(TouchShield).findAllByType(View).length > 0;
  const covered = (isLoading: boolean) => (
    <View>
      {isLoading && <Loading isInline />}
      <TouchShield />
    </View>
  );
  render(covered(true));
  // Without a touch on the cover, its removal must not leave a shield behind.
  act(() => jest.advanceTimersByTime(1000));
  screen.rerender(covered(false));
  expect(isShielded()).toBe(false);

  screen.rerender(covered(true));
  // The first tap lands on the cover; the shield has to catch the second one after the cover is
  // gone.
  fireEvent(screen.getByRole('progressbar'), 'touchStart');
  screen.rerender(covered(false));
  expect(isShielded()).toBe(true);
});

test('a modal inside another modal opens on top of it', () => {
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
  expect(visibleTexts()).toEqual(['filter', 'day']);
});

// On phones `onShow` never marks the slot as taken, so the second modal does not wait.
test.each(['android', 'ios'] as const)('on %s, a modal opens while another one is open', (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(modals('message'));
  screen.rerender(modals('message', 'filter'));
  expect(visibleTexts()).toEqual(['message', 'filter']);
});

test('on iOS, the keyboard closes before a field in a modal takes the focus', () => {
  const steps: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('gone'));
  const Field = () => {
    // React runs a child's effects before its parent's, so dismissing the keyboard in an effect of
    // the modal would come after this one.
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
