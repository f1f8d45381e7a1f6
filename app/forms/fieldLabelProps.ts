import { Platform } from 'react-native';

/** Once a text field has text, Android's screen reader reads its placeholder instead of its label. */
export const fieldLabelProps = (name: string) => ({
  accessibilityLabel: name,
  ...(Platform.OS === 'android' && { placeholder: name, placeholderTextColor: 'transparent' }),
});
