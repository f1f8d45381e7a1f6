/*
 * Moves an animated value between 0 and 1 as a flag changes, or sets it at once under reduced
 * motion.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction, Platform } from 'react-native';

import { useReducedMotion } from './useReducedMotion';

interface Motion {
  /** In milliseconds. */
  duration: number;
  delay?: number;
  easing?: EasingFunction;
}

export function useToggleAnimation(
  isOn: boolean,
  { duration, delay = 0, easing = Easing.linear }: Motion,
): Animated.Value {
  const isReduced = useReducedMotion();
  // Under reduced motion, something that starts switched on is drawn at 1 immediately; otherwise
  // it starts at 0 and the effect animates it in.
  const [value] = useState(() => new Animated.Value(isReduced && isOn ? 1 : 0));

  useEffect(() => {
    const toValue = isOn ? 1 : 0;
    if (isReduced) return value.setValue(toValue);
    const motion = Animated.timing(value, { toValue, duration, delay, easing, useNativeDriver: Platform.OS !== 'web' });
    motion.start();
    return () => motion.stop();
  }, [value, isOn, isReduced, duration, delay, easing]);

  return value;
}
