/*
 * Drives `watchIdleTime` with a fake clock and records each report in `calls`, where false means
 * idle and true means in use again. Advancing timers moves the clock and fires them, while `sleep`
 * moves only the clock.
 */
import { watchIdleTime } from './idleTime';

const LIMIT = 300000;

function watch() {
  // The fake clock must be in place first, because `watchIdleTime` reads the time and starts its
  // timer at once.
  jest.useFakeTimers();
  const calls: boolean[] = [];
  return { calls, ...watchIdleTime(LIMIT, (active) => calls.push(active)) };
}

/** Simulates time in the background, where the clock keeps running but timers stop. */
const sleep = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

test('reaching the idle limit is reported once, and then the next touch is reported', () => {
  const { calls, noteActivity } = watch();
  jest.advanceTimersByTime(LIMIT - 1000);
  noteActivity();
  jest.advanceTimersByTime(LIMIT - 1);
  expect(calls).toEqual([]);
  jest.advanceTimersByTime(2 * LIMIT);
  expect(calls).toEqual([false]);
  noteActivity();
  jest.advanceTimersByTime(LIMIT);
  expect(calls).toEqual([false, true, false]);
});

test('time in the background counts, whether `check` or a touch comes first', () => {
  const { calls, check, noteActivity } = watch();
  sleep(LIMIT - 1);
  check();
  expect(calls).toEqual([]);
  sleep(1);
  check();
  expect(calls).toEqual([false]);

  noteActivity();
  sleep(LIMIT);
  // The touch reports the missed idle time before itself, hence false and then true.
  noteActivity();
  expect(calls).toEqual([false, true, false, true]);
});

test('the limit also counts as reached if the clock is set back by more than a minute', () => {
  const { calls, check } = watch();
  // Exactly 60000 ms back is still tolerated; one more millisecond is not.
  sleep(-60000);
  check();
  expect(calls).toEqual([]);
  sleep(-1);
  check();
  expect(calls).toEqual([false]);
});
