import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';

import { colores, RadioRow } from '../ui';

interface CircularCheckInputProps {
  text: string;
  isChecked: boolean;
  onPress: () => void;
  colorTextChange?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** For use within a screen. In a `PickerModal`, use `RadioRow` instead. */
export const CircularCheckInput = ({
  text,
  colorTextChange = colores.coloresPrimarios.azulArvelia4,
  style,
  ...choice
}: CircularCheckInputProps) => (
  <RadioRow {...choice} style={[styles.row, style]} ringStyle={styles.ring}>
    <Text bold style={[styles.text, choice.isChecked && { color: colorTextChange }]}>
      {text}
    </Text>
  </RadioRow>
);

const styles = StyleSheet.create({
  row: { gap: 10, maxWidth: '100%', minHeight: 44, paddingHorizontal: 0, paddingVertical: 0 },
  ring: { width: 26, height: 26, borderRadius: 13, borderWidth: 1 },
  // Without `minWidth`, browsers would not wrap a long e-mail address.
  text: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 19, color: '#505050' },
});
