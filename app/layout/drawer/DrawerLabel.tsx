/*
 * Draws the icon and text of one drawer entry and slides them in from 200 to the left. Entries
 * with a longer delayAnimation start later, which makes them arrive one after another.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

import { colores, SvgImage, useToggleAnimation } from '../../ui';
import type { DrawerEntry } from './entries';

const ELASTIC = Easing.elastic(1);

export function DrawerLabel({ icon, label, gray = false, separator = false, delayAnimation }: DrawerEntry) {
  const slide = useToggleAnimation(true, { duration: 900, delay: delayAnimation, easing: ELASTIC });
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [-200, 0] });
  // One colour serves both the icon and the text, so they can't differ.
  const color = gray ? GREY : colores.coloresPrimarios.azulArvelia1;

  return (
    <>
      {separator && <View style={styles.line} />}
      <Animated.View style={[styles.label, { transform: [{ translateX }] }]}>
        <SvgImage fileSvg={icon} width={19} height={19} color={color} />
        <Text style={[styles.text, { color }]}>{label}</Text>
      </Animated.View>
    </>
  );
}

const GREY = 'rgba(0,0,0,0.6)';

/**
 * The line is positioned absolutely, so a separator adds no height to its entry.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: 1, backgroundColor: '#c6c6c7' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10, margin: 15 },
  text: { flex: 1, fontSize: 14 },
});
