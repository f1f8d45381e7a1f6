import { type ColorValue, Platform, type TextStyle } from 'react-native';

/**
 * Browsers show autofilled text in black on pale blue, where a white label would be unreadable. The blue background
 * can't be turned off, so a very long transition delays it.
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
