import { Platform } from 'react-native';

/**
 * Names a field that is written in. Once it is filled, Android's screen reader says what stands in it and then the
 * placeholder, and no longer the label.
 */
export const fieldLabelProps = (name: string) => ({
  accessibilityLabel: name,
  ...(Platform.OS === 'android' && { placeholder: name, placeholderTextColor: 'transparent' }),
});
