import { type ColorValue, Platform, type TextStyle } from 'react-native';

/**
 * A browser puts black on pale blue where it has filled in a saved text, and a white label would be lost on that. Its
 * ground cannot be refused, only put off.
 */
export const autofillSafeTextStyle = (color: ColorValue) =>
  ({
    color,
    ...(Platform.OS === 'web' && {
      WebkitTextFillColor: color,
      transitionProperty: 'background-color',
      transitionDelay: '100000s',
    }),
  }) as TextStyle;
