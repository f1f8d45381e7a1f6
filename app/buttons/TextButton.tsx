/*
 * Plain text button whose colour is chosen by the caller.
 */
import { type ColorValue, Pressable, StyleSheet } from 'react-native';

import { Text } from '@/design-system';

import { accessibilityLabelFor, disabledStyles } from '../ui';

interface TextButtonProps {
  label: string;
  labelContext?: string;
  color: ColorValue;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `color` is applied after the label's own style and before the disabled one. The label context
 * goes only into the accessible name, which tells apart buttons with the same visible text.
 */
export function TextButton({ label, labelContext, color, disabled, onPress }: TextButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabelFor(label, labelContext)}
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && disabledStyles.button]}
    >
      <Text bold style={[styles.label, { color }, disabled && disabledStyles.label]}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Keeps the touch area at least 44 high, although a line of text takes only 19.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4 },
  pressed: { opacity: 0.6 },
  label: { fontSize: 14, lineHeight: 19, letterSpacing: 1.25 },
});
