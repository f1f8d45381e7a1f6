/*
 * Checks with fake timers that time before and during the background does not count towards a
 * limit.
 */
import { AppState } from 'react-native';

import { startTimeLimit } from './appState';

test.each(['active', 'background'] as const)(
  'a time limit that starts while the app state is "%s" restarts when the app returns to the foreground',
  (currentState) => {
    jest.useFakeTimers();
    AppState.currentState = currentState;
    const listen = jest.spyOn(AppState, 'addEventListener');
    const onEnd = jest.fn();
    startTimeLimit(1000, onEnd);
    // The listener that `startTimeLimit` has just added, called below to imitate state changes.
    const change = listen.mock.lastCall![1];

    jest.advanceTimersByTime(900);
    change('background');
    jest.advanceTimersByTime(5000);
    change('active');
    // After 900 ms and 5000 ms, the full 1000 ms are still needed.
    jest.advanceTimersByTime(999);
    expect(onEnd).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(onEnd).toHaveBeenCalledTimes(1);
  },
);
