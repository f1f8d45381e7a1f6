import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';

interface FieldProps {
  label: string;
  /** The insurer may have left it out, and then the label says nothing either. */
  value?: string | number;
  style?: StyleProp<ViewStyle>;
}

export const Field = ({ label, value, style }: FieldProps) =>
  value ? (
    <View accessible style={style}>
      <Text>{label}</Text>
      <Text bold>{value}</Text>
    </View>
  ) : null;
