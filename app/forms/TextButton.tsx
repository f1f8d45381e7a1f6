import { type ColorValue, Pressable, StyleSheet } from 'react-native';

import { Text } from '@/design-system';

interface TextButtonProps {
  label: string;
  color: ColorValue;
  disabled?: boolean;
  onPress: () => void;
}

/** A button at the edge of a dialog. */
export function TextButton({ label, color, disabled, onPress }: TextButtonProps) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && styles.disabled]}
    >
      <Text bold style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.3 },
  label: { fontSize: 14, lineHeight: 19, letterSpacing: 1.25 },
});
