/*
 * Covers its parent with a gradient that fades into white, and a butterfly in the middle that
 * opens and closes its wings. Touches on the cover are recorded through `TouchShield`. When the
 * cover goes away, that record decides whether touches stay blocked for a moment.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type ViewProps } from 'react-native';

import { LinearGradient } from '@/platform/LinearGradient';
import { mariposaCarga } from '@/src/assets/images/mariposa';

import { GradientBand } from './GradientBand';
import { SvgImage } from './SvgImage';
import { blockTouchesIfTapping, recordTouch } from './TouchShield';
import { useReducedMotion } from './useReducedMotion';

/** The top is blue, so that both light and dark status bar icons are readable. */
export function LoadingPicture(props: ViewProps) {
  // The effect does nothing but return its cleanup, so the check runs when the cover is removed.
  // Without it, the second tap of a member who is still tapping could press what appears below.
  useEffect(() => () => blockTouchesIfTapping(), []);
  // `onTouchStart` and `style` come after the spread props, so a caller can't replace them.
  return (
    <View {...props} onTouchStart={recordTouch} style={styles.cover}>
      <GradientBand style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={['rgba(255,255,255,0)', 'rgba(255,255,255,1)']}
        locations={[0.05, 0.3]}
        style={StyleSheet.absoluteFill}
      />
      <MovingButterfly />
    </View>
  );
}

function MovingButterfly() {
  const isReduced = useReducedMotion();
  // Created once and kept across renders. It starts at 1, so with reduced motion the wings stay
  // fully open.
  const [openness] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (isReduced) return;
    const move = (toValue: number) =>
      Animated.timing(openness, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: Platform.OS !== 'web',
      });
    // The width shrinks to 40% and grows back, 700 ms each way. Ending at the starting value of 1
    // keeps the loop from jumping when it restarts.
    const flight = Animated.loop(Animated.sequence([move(0.4), move(1)]));
    flight.start();
    return () => flight.stop();
  }, [openness, isReduced]);

  return (
    <Animated.View style={{ transform: [{ scaleX: openness }] }}>
      <SvgImage fileSvg={mariposaCarga} width={100} height={100} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
});
