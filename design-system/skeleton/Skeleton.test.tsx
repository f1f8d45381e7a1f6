/*
 * Checks with fake timers that the animation starts over after fading out.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Skeleton } from './Skeleton';

test('a block that has faded out appears again', () => {
  jest.useFakeTimers();
  render(<Skeleton />);
  const opaque = { children: [{ props: { style: { opacity: 1 } } }] };

  // The fade runs from 1500 to 2000 ms, so the block is still fading at 1950 and is in its next
  // round at 2100.
  act(() => jest.advanceTimersByTime(1950));
  expect(screen.toJSON()).not.toMatchObject(opaque);
  act(() => jest.advanceTimersByTime(150));
  expect(screen.toJSON()).toMatchObject(opaque);
});
