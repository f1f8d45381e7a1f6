import { View } from 'react-native';

import { Text } from '@/design-system';

interface FieldProps {
  label: string;
  /** The insurer may have left it out. */
  value?: string;
}

/** What is known of something, below what it is. */
export const Field = ({ label, value }: FieldProps) => (
  <View accessible>
    <Text>{label}</Text>
    <Text bold>{value}</Text>
  </View>
);
