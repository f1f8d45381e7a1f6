import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';

import { colores } from './colores';

interface LabeledValueProps {
  label: string;
  /** The insurer may have left it out, and then the label says nothing either. */
  value?: string;
  /** For the one that matters most. */
  isStrong?: boolean;
  /** False within a button, which is read out as a whole. */
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What is known of something, below what it is. */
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
