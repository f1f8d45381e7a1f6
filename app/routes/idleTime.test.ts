import { watchIdleTime } from './idleTime';

const LIMIT = 300000;

function watch() {
  jest.useFakeTimers();
  const told: boolean[] = [];
  return { told, ...watchIdleTime(LIMIT, (active) => told.push(active)) };
}

/** As in the background: the clock goes on, and no timer runs. */
const sleep = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

test('tells once when the time is over, and at the first touch after that', () => {
  const { told, noteActivity } = watch();
  jest.advanceTimersByTime(LIMIT - 1000);
  noteActivity();
  jest.advanceTimersByTime(LIMIT - 1);
  expect(told).toEqual([]);
  jest.advanceTimersByTime(2 * LIMIT);
  expect(told).toEqual([false]);
  noteActivity();
  jest.advanceTimersByTime(LIMIT);
  expect(told).toEqual([false, true, false]);
});

test('time in the background counts, whether the app is told first or touched first', () => {
  const { told, check, noteActivity } = watch();
  sleep(LIMIT - 1);
  check();
  expect(told).toEqual([]);
  sleep(1);
  check();
  expect(told).toEqual([false]);

  noteActivity();
  sleep(LIMIT);
  noteActivity();
  expect(told).toEqual([false, true, false, true]);
});

test('a clock that is set back by more than a minute ends the time, too', () => {
  const { told, check } = watch();
  sleep(-60000);
  check();
  expect(told).toEqual([]);
  sleep(-1);
  check();
  expect(told).toEqual([false]);
});
