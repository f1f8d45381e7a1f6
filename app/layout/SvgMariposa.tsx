/*
 * Draws a half-transparent butterfly that ignores touches and is hidden from screen readers; its
 * size and its position both depend on isTallWindow, so they have to be adjusted together.
 */
import { StyleSheet, View } from 'react-native';

import { mariposaFondo } from '@/src/assets/images/mariposa';

import { isTallWindow, SvgImage } from '../ui';

export const SvgMariposa = () => (
  <View aria-hidden style={styles.place}>
    <SvgImage fileSvg={mariposaFondo} style={styles.faint} {...SIZE} />
  </View>
);

const SIZE = isTallWindow ? { width: 900, height: 900 } : { width: 200, height: 92 };

const styles = StyleSheet.create({
  place: { position: 'absolute', top: isTallWindow ? -350 : 35, left: 0, pointerEvents: 'none' },
  faint: { opacity: 0.5 },
});
