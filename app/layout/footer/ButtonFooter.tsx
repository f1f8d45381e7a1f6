/*
 * Draws one tab of the bar at the bottom, with an icon in a circle above its label. It keeps no
 * state: the parent passes the selected tab's name, and a match fills the circle and makes the
 * label bold.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/design-system';
import { pressOnSpace } from '@/design-system/pressOnKey';

import { SvgImage } from '../../ui';

interface ButtonFooterProps {
  onPress: () => void;
  itemSeleccionado: string;
  /** Identifies this tab. The member sees `textoBoton`. */
  textoMenu: string;
  textoBoton: string;
  fileSvg: string;
}

export function ButtonFooter({ onPress, itemSeleccionado, textoMenu, textoBoton, fileSvg }: ButtonFooterProps) {
  // A width of 431 still gets the phone's sizes, and 432 gets the tablet's.
  const size = useWindowDimensions().width < 432 ? sizes.phone : sizes.tablet;
  // Compares names rather than labels, so a label can be reworded without losing the highlight.
  const isSelected = itemSeleccionado === textoMenu;
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      {...pressOnSpace(onPress)}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      <View style={[styles.circle, { width: size.circle, height: size.circle }, isSelected && styles.selected]}>
        <SvgImage fileSvg={fileSvg} width={size.icon} height={size.icon} />
      </View>
      <Text
        align="center"
        bold={isSelected}
        maxFontSizeMultiplier={1.6}
        style={[styles.label, { fontSize: size.label, lineHeight: size.label * 1.2 }]}
      >
        {textoBoton}
      </Text>
    </Pressable>
  );
}

const sizes = {
  phone: { icon: 18, circle: 34, label: 10 },
  tablet: { icon: 24, circle: 45, label: 14 },
};

/**
 * The radius of 23 is more than half of either circle, 34 or 45 wide, so both are fully round.
 */
const styles = StyleSheet.create({
  tab: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center', paddingVertical: 3 },
  pressed: { opacity: 0.6 },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 23 },
  selected: { backgroundColor: '#0897d9' },
  label: { color: '#fff' },
});
