/*
 * Renders a text-only button whose label takes the given colour, with a dimmed look while pressed.
 */
import { type ColorValue, Pressable, StyleSheet } from 'react-native';

import { Text } from '@/design-system';

import { locked } from '../look';

interface TextButtonProps {
  label: string;
  color: ColorValue;
  disabled?: boolean;
  onPress: () => void;
}

/** A button at the edge of a dialog or a card. */
export function TextButton({ label, color, disabled, onPress }: TextButtonProps) {
  // The styles for the disabled state come last, so they win over the colour and the pressed look.
  // `onPress` is called without the press event, so handlers cannot mistake it for an argument.
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && locked.button]}
    >
      <Text bold style={[styles.label, { color }, disabled && locked.label]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4 },
  pressed: { opacity: 0.6 },
  label: { fontSize: 14, lineHeight: 19, letterSpacing: 1.25 },
});
