import { Platform } from 'react-native';

/** Once a field has text, Android's screen reader reads the placeholder instead of the label, so both are set. */
export const fieldLabelProps = (name: string) => ({
  accessibilityLabel: name,
  ...(Platform.OS === 'android' && { placeholder: name, placeholderTextColor: 'transparent' }),
});
