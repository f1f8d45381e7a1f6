/*
 * Covers a pressed tile with blue: a small disc at the left grows until it fills the tile, under
 * two faint white butterflies. The animation starts on mounting, so the parent has to mount this
 * anew for each press.
 */
import { useState } from 'react';
import { Animated, Dimensions, Easing, StyleSheet, View } from 'react-native';

import { SvgImage, useToggleAnimation } from '@/app/ui';
import { butterfly } from '@/src/assets/images/mariposa';

/**
 * Shares of the tile's height, measured from its bottom edge.
 */
const DISC_BOTTOMS = ['-10%', '30%', '50%'] as const;

/** Scales the disc until it covers any tile. */
const FULL_SCALE = Dimensions.get('window').width;

const ELASTIC = Easing.elastic(1);

const whiteButterfly = butterfly('#ffffff', '#ffffff', '#ffffff');
// Just large enough for the butterflies, because phones keep every pixel of the image in memory.
const decoration = `<svg xmlns="http://www.w3.org/2000/svg" width="470" height="225" viewBox="0 0 470 225">
  <g opacity="0.12" transform="translate(70 62) rotate(-24)">${whiteButterfly}</g>
  <g opacity="0.12" transform="translate(300 96) rotate(18) scale(1.3)">${whiteButterfly}</g>
</svg>`;

export function PressedBackground() {
  // The initializer runs once per mount, so the disc does not jump to another height when the
  // component renders again.
  const [bottom] = useState(() => DISC_BOTTOMS[Math.floor(Math.random() * DISC_BOTTOMS.length)]);
  const growth = useToggleAnimation(true, { duration: 500, easing: ELASTIC });
  // In a window 400 wide, the disc of 10 ends up 4000 wide.
  const scale = growth.interpolate({ inputRange: [0, 1], outputRange: [0, FULL_SCALE] });

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.disc, { bottom, transform: [{ scale }] }]} />
      <SvgImage fileSvg={decoration} style={styles.decoration} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', left: '-20%', width: 10, height: 10, borderRadius: 5, backgroundColor: '#057ac0' },
  decoration: { position: 'absolute', left: -15, top: -5 },
});
