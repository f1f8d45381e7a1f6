import { View } from 'react-native';

import { Text } from '@/design-system';

interface FieldProps {
  label: string;
  /** The insurer may have left it out, and then the label says nothing either. */
  value?: string;
}

export const Field = ({ label, value }: FieldProps) =>
  value ? (
    <View accessible>
      <Text>{label}</Text>
      <Text bold>{value}</Text>
    </View>
  ) : null;
