import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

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

  /** Waits on iOS, where for example a message has to close before the route changes. */
  const delayOnIos = (action: () => void, milliseconds = 400) =>
    Platform.OS === 'ios' ? after(milliseconds, action) : action();

  return { after, delayOnIos };
}
