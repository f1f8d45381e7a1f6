/*
 * Draws a placeholder block that darkens while its shadow grows, then fades out and starts over
 * until it is unmounted. `progress` drives the colour and the shadow together, and `opacity`
 * drives the fade that follows.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

export function Skeleton({ h = 30 }: { h?: number }) {
  // The initializer functions run once, so later renders keep the same animated values and do not
  // disturb the running round.
  const [progress] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const round = Animated.sequence([
      Animated.timing(progress, { toValue: 1, duration: 1500, useNativeDriver: false }),
      Animated.timing(opacity, { toValue: 0, duration: 500, useNativeDriver: false }),
    ]);
    // `Animated.loop` would only reset the first step of the sequence, so `pulse` resets both.
    const pulse = () => {
      progress.setValue(0);
      opacity.setValue(1);
      // `finished` is false when the animation is stopped, so the cleanup on unmounting does not
      // start another round.
      round.start(({ finished }) => finished && pulse());
    };
    pulse();
    return () => round.stop();
  }, [progress, opacity]);

  // Maps `progress` linearly to a number or a colour: at 0.5, `between(0, 15)` gives 7.5. The cast
  // is needed because the generic type does not tell the compiler that both ends are of one kind.
  const between = <Value extends number | string>(start: Value, end: Value) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] as number[] | string[] });
  const backgroundColor = between('rgb(235,235,235)', 'rgb(200,200,200)');
  const shadow = {
    offsetX: between(0, 0),
    offsetY: between(0, 15),
    blurRadius: between(0, 10),
    color: between('rgba(200,200,200,0.2)', 'rgba(0,0,0,0.4)'),
  };

  // The outer view fixes the height and hides the block from screen readers; the box inside fills
  // it.
  return (
    <View style={{ height: h, flexGrow: 1 }} aria-hidden>
      <Animated.View style={[styles.box, { backgroundColor, opacity }, shadowStyle(shadow)]} />
    </View>
  );
}

type Shadow = Record<'offsetX' | 'offsetY' | 'blurRadius' | 'color', Animated.AnimatedInterpolation<number | string>>;

/** In browsers, values inside a list of box shadows cannot be animated. */
function shadowStyle({ offsetX, offsetY, blurRadius, color }: Shadow) {
  return Platform.OS === 'web'
    ? { shadowOffset: { width: offsetX, height: offsetY }, shadowRadius: blurRadius, shadowColor: color }
    : { boxShadow: [{ offsetX, offsetY, blurRadius, color }] };
}

const styles = StyleSheet.create({
  box: { flex: 1, borderRadius: 5 },
});
