/*
 * Draws one tile of the home screen, with its icon at the top right and its title below. The
 * parent owns the `selected` state: it swaps the blue icon for the white one, turns the title
 * white and mounts the blue background. The touch itself gives separate feedback, a ripple on
 * Android and a lower opacity elsewhere.
 */
import { Platform, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { colores, estilosGenerales, isTallWindow } from '@/app/ui';

import type { HomeTile } from './HomeTile';
import { PressedBackground } from './PressedBackground';

/**
 * `ListButtonsHome` also uses this size to work out whether two columns fit.
 */
export const TITLE_SIZE = isTallWindow ? 28 : 15;

interface ButtonHomeProps {
  item: HomeTile;
  /** Set after a press, until the tile's screen opens. */
  selected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ButtonHome({ item, selected, onPress, style }: ButtonHomeProps) {
  // The background comes first among the children, so the icon and title are painted over it.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      android_ripple={{ color: colores.blanco.blanco50, foreground: true }}
      style={({ pressed }) => [styles.tile, style, pressed && Platform.OS !== 'android' && styles.touched]}
    >
      {selected && <PressedBackground />}
      <View style={styles.icon}>{selected ? item.iconoBlanco : item.iconoAzul}</View>
      <Text style={[styles.title, selected && styles.selected]}>{item.titulo}</Text>
    </Pressable>
  );
}

/**
 * The tile needs `overflow: 'hidden'`, or the growing disc would spill over its neighbours.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    minHeight: isTallWindow ? 140 : 93,
    marginHorizontal: 13,
    marginVertical: 8,
    paddingTop: 10,
    paddingBottom: 8,
    borderRadius: 3,
    backgroundColor: colores.blanco.blanco70,
    overflow: 'hidden',
  },
  touched: { opacity: 0.7 },
  icon: { alignSelf: 'flex-end', marginRight: 15 },
  title: {
    ...estilosGenerales.RobotoBold,
    marginHorizontal: 12,
    fontSize: TITLE_SIZE,
    lineHeight: TITLE_SIZE * 1.2,
    color: '#057ac0',
  },
  selected: { color: '#ffffff' },
});
