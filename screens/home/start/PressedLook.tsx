/*
 * Covers a pressed tile with blue by scaling a small disc from a random height at the left, under
 * two faint butterflies. An effect drives the scale directly from 0 to `FULL`, or sets it at once
 * when reduced motion is on.
 */
import { useEffect, useState } from 'react';
import { Animated, Dimensions, Easing, Platform, StyleSheet, View } from 'react-native';

import { SvgImage, useReducedMotion } from '@/app/look';
import { butterfly } from '@/src/assets/images/mariposa';

/** Where the colour comes from, of the tile's height. */
const STARTS = ['-10%', '30%', '50%'] as const;

/** Times the disc's own size, which covers every tile. */
const FULL = Dimensions.get('window').width;

const whiteButterfly = butterfly('#ffffff', '#ffffff', '#ffffff');
const decoration = `<svg xmlns="http://www.w3.org/2000/svg" width="500" height="500" viewBox="0 0 500 500">
  <g opacity="0.12" transform="translate(70 62) rotate(-24)">${whiteButterfly}</g>
  <g opacity="0.12" transform="translate(300 96) rotate(18) scale(1.3)">${whiteButterfly}</g>
</svg>`;

/** The ground of a pressed tile: blue runs over it from the left. */
export function PressedLook() {
  const isReduced = useReducedMotion();
  // Both state initializers run once per mount, so later renders keep the same starting height and
  // the same animated value.
  const [bottom] = useState(() => STARTS[Math.floor(Math.random() * STARTS.length)]);
  const [scaleAnim] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // `setValue` returns nothing, so this path leaves the effect without a cleanup.
    if (isReduced) return scaleAnim.setValue(FULL);
    // The native driver is not available on the web, so the animation runs in JavaScript there.
    const growth = Animated.timing(scaleAnim, {
      toValue: FULL,
      duration: 500,
      easing: Easing.elastic(1),
      useNativeDriver: Platform.OS !== 'web',
    });
    growth.start();
    // Stops a growth that is still running when the tile loses its background or the motion
    // setting changes.
    return () => growth.stop();
  }, [scaleAnim, isReduced]);

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.disc, { bottom, transform: [{ scale: scaleAnim }] }]} />
      <SvgImage fileSvg={decoration} style={styles.decoration} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', left: '-20%', width: 10, height: 10, borderRadius: 5, backgroundColor: '#057ac0' },
  decoration: { position: 'absolute', left: -15, top: -5 },
});
