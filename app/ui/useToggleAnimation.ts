import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction, Platform } from 'react-native';

import { useReducedMotion } from './useReducedMotion';

interface Motion {
  /** Milliseconds. */
  duration: number;
  delay?: number;
  easing?: EasingFunction;
}

/** Moves from 0 to 1 once something is there, and back when it is no longer. */
export function useToggleAnimation(
  isThere: boolean,
  { duration, delay = 0, easing = Easing.linear }: Motion,
): Animated.Value {
  const isReduced = useReducedMotion();
  const [value] = useState(() => new Animated.Value(isReduced && isThere ? 1 : 0));

  useEffect(() => {
    const toValue = isThere ? 1 : 0;
    if (isReduced) return value.setValue(toValue);
    const motion = Animated.timing(value, { toValue, duration, delay, easing, useNativeDriver: Platform.OS !== 'web' });
    motion.start();
    return () => motion.stop();
  }, [value, isThere, isReduced, duration, delay, easing]);

  return value;
}
