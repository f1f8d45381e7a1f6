/*
 * Animates one circle that grows from a touched point and then fades out, once per mount.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

export interface RippleProps {
  color: string;
  opacity: number;
  duration: number;
  x: number;
  y: number;
  radius: number;
}

export function Ripple({ color, opacity, duration, x, y, radius }: RippleProps) {
  const [progress] = useState(() => new Animated.Value(0));

  // Stopping on unmount matters because a new touch replaces this component in the middle of its
  // animation.
  useEffect(() => {
    const spread = Animated.timing(progress, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' });
    spread.start();
    return () => spread.stop();
  }, [progress, duration]);

  // Centres the circle on the touch: x 30 and radius 130 give a left edge of -100 and a width of
  // 260.
  const place = {
    position: 'absolute',
    left: x - radius,
    top: y - radius,
    width: 2 * radius,
    height: 2 * radius,
  } as const;
  return (
    <Animated.View
      style={[
        place,
        {
          borderRadius: radius,
          backgroundColor: color,
          opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [opacity, opacity, 0] }),
          transform: [{ scale: progress }],
        },
      ]}
    />
  );
}
