import { type ColorValue, Platform, type TextStyle } from 'react-native';

/** Browsers show autofilled text in black on pale blue, which hides white labels. CSS can only delay the blue. */
export const autofillSafeTextStyle = (color: ColorValue) =>
  ({
    color,
    ...(Platform.OS === 'web' && {
      WebkitTextFillColor: color,
      transitionProperty: 'background-color',
      transitionDelay: '100000s',
    }),
  }) as TextStyle;
