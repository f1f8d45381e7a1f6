import { type ColorValue, Platform, type TextStyle } from 'react-native';

/** Browsers show autofilled text in black on pale blue, where white labels vanish. The blue can only be delayed. */
export const autofillSafeTextStyle = (color: ColorValue) =>
  ({
    color,
    ...(Platform.OS === 'web' && {
      WebkitTextFillColor: color,
      transitionProperty: 'background-color',
      transitionDelay: '100000s',
    }),
  }) as TextStyle;
