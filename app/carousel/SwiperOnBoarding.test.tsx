import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, Text } from 'react-native';

import { SwiperOnBoarding } from './SwiperOnBoarding';

const { width } = Dimensions.get('window');
const onSkip = jest.fn();
const onFinish = jest.fn();

function open() {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const pages = ['uno', 'dos', 'tres', 'cuatro', 'cinco'].map((title) => <Text key={title}>{title}</Text>);
  render(<SwiperOnBoarding pages={pages} heightImages={400} onSkip={onSkip} onFinish={onFinish} />);
}

const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

const scrollTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x } } });

function swipeTo(x: number) {
  scrollTo(x);
  jest.advanceTimersByTime(100);
}

test('"SIGUIENTE" goes through the pages, however quickly it is pressed, and leaves from the last one', () => {
  open();
  for (let page = 0; page < 4; page++) press('SIGUIENTE');
  expect(onFinish).not.toHaveBeenCalled();
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('a swipe counts, also where pages are not a whole number of points wide', () => {
  open();
  swipeTo(4 * width - 0.4);
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalled();
});

test('a press counts also while the scroll comes to rest', () => {
  open();
  swipeTo(3 * width);
  scrollTo(3 * width);
  press('SIGUIENTE');
  jest.advanceTimersByTime(100);
  press('SIGUIENTE');
  expect(onFinish).toHaveBeenCalled();
});

test('"SALTAR" leaves from any page', () => {
  open();
  press('SALTAR');
  expect([onSkip.mock.calls.length, onFinish.mock.calls.length]).toEqual([1, 0]);
});
