import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

/** Timers that end when the screen leaves. */
export function useTimers() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  const after = (milliseconds: number, run: () => void) => {
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      run();
    }, milliseconds);
    timers.current.add(timer);
  };

  /** On iOS something else moves first, such as a message that goes before the route changes; elsewhere at once. */
  const delayOnIos = (move: () => void, milliseconds = 400) =>
    Platform.OS === 'ios' ? after(milliseconds, move) : move();

  return { after, delayOnIos };
}
