/*
 * Tests the carousel by pressing its buttons and sending scroll events under fake timers. Each
 * test calls `open` first, which resets the mocks and renders five pages. Several tests find out
 * the current page indirectly: `onFinish` is only called if "SIGUIENTE" is pressed on the last
 * page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, Text } from 'react-native';

import * as screenReader from '@/platform/announce';

import { SwiperOnBoarding } from './SwiperOnBoarding';

const { width } = Dimensions.get('window');
const onSkip = jest.fn();
const onFinish = jest.fn();

function open() {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const texts = ['uno', 'dos', 'tres', 'cuatro', 'cinco'];
  const pages = texts.map((text) => <Text key={text}>{text}</Text>);
  render(<SwiperOnBoarding {...{ pages, texts, onSkip, onFinish }} heightImages={400} />);
}

const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

const scrollTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x } } });

/**
 * A scroll counts as finished 100 ms after its last event, so the clock moves on by that time.
 */
function swipeTo(x: number) {
  scrollTo(x);
  act(() => jest.advanceTimersByTime(100));
}

test('"SIGUIENTE" opens the next page, even when pressed quickly, and calls onFinish on the last page', () => {
  open();
  // Four presses lead from page 0 to page 4, the last one. Only the fifth press finishes.
  for (let page = 0; page < 4; page++) press('SIGUIENTE');
  expect(onFinish).not.toHaveBeenCalled();
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('a swipe changes the page, even if the page width is not a whole number', () => {
  open();
  // This is slightly less than four pages, and has to be rounded to page 4, not cut down to 3.
  swipeTo(4 * width - 0.4);
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalled();
});

test('a swipe changes the page if the pages are narrower than the window', () => {
  open();
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { width: width / 2 } } });
  // The pages are now half as wide as the window, so this offset belongs to page 4, not 2.
  swipeTo(2 * width);
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalled();
});

test('a press is not lost while the scroll is ending', () => {
  open();
  swipeTo(3 * width);
  // This event starts the timer again at page 3. The press then opens page 4, which must still be
  // the current page after the 100 ms.
  scrollTo(3 * width);
  press('SIGUIENTE');
  act(() => jest.advanceTimersByTime(100));
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalled();
});

test('"SALTAR" skips the other pages', () => {
  open();
  press('SALTAR');
  expect([onSkip.mock.calls.length, onFinish.mock.calls.length]).toEqual([1, 0]);
});

test('screen readers find only the current page, and announce the page that "SIGUIENTE" opens', () => {
  const announce = jest.spyOn(screenReader, 'announce');
  // The pattern matches the lowercase page texts, but not the uppercase button labels.
  const found = () => screen.getAllByText(/^[a-z]+$/).map(({ props }) => props.children);
  open();
  press('SIGUIENTE');
  expect([announce.mock.calls, found()]).toEqual([[['dos']], ['dos']]);
  swipeTo(3 * width);
  // The count is still 1, because a swipe isn't announced.
  expect([announce.mock.calls.length, found()]).toEqual([1, ['cuatro']]);
});
