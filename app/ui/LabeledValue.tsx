import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';

import { colores } from './colores';

interface LabeledValueProps {
  label: string;
  value?: string;
  isStrong?: boolean;
  /** Set this to false inside a button, which screen readers read out as a whole. */
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const LabeledValue = ({ label, value, isStrong, accessible = true, style }: LabeledValueProps) =>
  value ? (
    <View accessible={accessible} style={style}>
      <Text>{label}</Text>
      <Text bold style={isStrong && styles.strong}>
        {value}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  strong: { fontSize: 18, lineHeight: 24, color: colores.coloresPrimarios.azulArvelia1 },
});
