/*
 * Shows an underlined text that acts as a button and fades while pressed.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { colores, disabledStyles } from '../ui';

interface LinkButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  labelStyle?: StyleProp<TextStyle>;
}

/**
 * The caller's `labelStyle` overrides the default look, and the disabled style comes last so that
 * it overrides both.
 */
export const LinkButton = ({ label, disabled, onPress, labelStyle }: LinkButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.button, pressed && styles.faint]}
  >
    <Text variant={VariantText.h4} bold style={[styles.label, labelStyle, disabled && disabledStyles.label]}>
      {label}
    </Text>
  </Pressable>
);

/**
 * The minimum height makes the touch area taller than the 23-point line, and `flex-start` keeps it
 * from stretching across a column.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  faint: { opacity: 0.5 },
  label: { lineHeight: 23, textDecorationLine: 'underline', color: colores.coloresPrimarios.azulArvelia3 },
});
