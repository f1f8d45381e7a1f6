/*
 * Places a faint decorative drawing behind other content, in one of two sizes chosen by window
 * height; touches and screen readers pass it by.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { mariposaFondo } from '@/src/assets/images/mariposa';

import { SvgImage } from '../look';

/** The butterfly behind the content of a menu screen. */
export function SvgMariposa() {
  const isTall = useWindowDimensions().height > 1100;
  return (
    <View aria-hidden style={[styles.place, isTall ? styles.tall : styles.normal]}>
      <SvgImage fileSvg={mariposaFondo} style={styles.faint} {...(isTall ? TALL_SIZE : SIZE)} />
    </View>
  );
}

const SIZE = { width: 200, height: 92 };
/**
 * Goes with the `tall` style: starting at -350, the drawing reaches down to 550.
 */
const TALL_SIZE = { width: 900, height: 900 };

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, pointerEvents: 'none' },
  normal: { top: 35 },
  tall: { top: -350 },
  faint: { opacity: 0.5 },
});
