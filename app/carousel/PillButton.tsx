/*
 * Draws a rounded button with a text label, either white with a grey border or filled with blue.
 * The variants are style layers on top of `pill`, and a later layer wins over an earlier one.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { colores } from '../ui';

interface PillButtonProps {
  label: string;
  onPress: () => void;
  filled?: boolean;
  /**
   * Applied last, so it also wins over the filled and pressed styles.
   */
  style?: StyleProp<ViewStyle>;
}

export function PillButton({ label, onPress, filled = false, style }: PillButtonProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.pill, filled && styles.filled, pressed && styles.pressed, style]}
    >
      <Text variant={VariantText.button} style={[styles.label, filled && styles.labelOnBlue]}>
        {label}
      </Text>
    </Pressable>
  );
}

const { gris } = colores.gris;
const { azulArvelia4 } = colores.coloresPrimarios;

/**
 * `minHeight` lets the button grow with a large font, where a fixed height would cut off the
 * label. The radius of 22 is half of 44, which makes the ends round.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: gris,
    backgroundColor: colores.blanco.blanco100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { borderColor: azulArvelia4, backgroundColor: azulArvelia4 },
  pressed: { opacity: 0.7 },
  label: { color: colores.gris.grisOscuro2 },
  labelOnBlue: { color: colores.blanco.blanco100 },
});
