import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';
import { pressOnSpace } from '@/design-system/pressOnSpace';

import { colores, estilosGenerales } from '../look';

interface CircularCheckInputProps {
  text: string;
  isChecked: boolean;
  onPress: () => void;
  /** Of the text while it is checked. */
  colorTextChange?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** One of a few choices that stand on the screen itself. Which one holds is the screen's to say. */
export function CircularCheckInput({
  text,
  isChecked,
  onPress,
  colorTextChange = colores.coloresPrimarios.azulArvelia4,
  style,
}: CircularCheckInputProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isChecked}
      onPress={() => onPress()}
      {...pressOnSpace(() => onPress())}
      style={[styles.row, style]}
    >
      <View style={[estilosGenerales.radioButton, styles.circle]}>
        {isChecked && <View style={estilosGenerales.radioButtonInterno} />}
      </View>
      <Text bold style={[styles.text, isChecked && { color: colorTextChange }]}>
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  circle: { width: 26, height: 26, borderRadius: 13, borderWidth: 1 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 19, color: '#505050' },
});
