/*
 * Translates the theme into the styles of each button variant. Every look has a label style for
 * the enabled and the disabled state, while the frame styles are optional. The button lays the
 * pressed and disabled styles over the resting one, so these need to state just what differs.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import type { Theme } from '../theme';
import type { ButtonVariants } from './variants';

interface ButtonLook {
  button?: ViewStyle;
  pressed?: ViewStyle;
  disabled?: ViewStyle;
  /**
   * The colour is required because the button also uses it to fill its icons.
   */
  text: TextStyle & { color: string };
  textDisabled: TextStyle & { color: string };
}

export function buttonLooks({ colors, typography }: Theme): Record<ButtonVariants, ButtonLook> {
  const { neutralColors, tonalitys } = colors;
  const accent = tonalitys.main[400];
  // Used at rest and when pressed, so a contained button looks the same in both states.
  const filled = { backgroundColor: accent, borderWidth: 1, borderColor: accent };
  // Makes the text variant's label 2 smaller than the theme's button font: 14 would become 12.
  const small: TextStyle = { textDecorationLine: 'underline', fontSize: typography.button.fontSize.sizeMovil - 2 };
  // The disabled outlined look has to set a border width of 0, since the resting style beneath it
  // has 1. The text variant has no frame styles at all, so only its label shows that it is
  // disabled.
  return {
    contained: {
      button: filled,
      pressed: filled,
      disabled: { backgroundColor: neutralColors[300], borderWidth: 1, borderColor: neutralColors[300] },
      text: { color: neutralColors[200] },
      textDisabled: { color: neutralColors[600] },
    },
    outlined: {
      button: { backgroundColor: 'transparent', borderWidth: 1, borderColor: accent },
      pressed: { backgroundColor: accent },
      disabled: { backgroundColor: neutralColors[300], borderWidth: 0 },
      text: { color: accent },
      textDisabled: { color: neutralColors[600] },
    },
    text: {
      text: { ...small, color: accent },
      textDisabled: { ...small, color: neutralColors[500] },
    },
  };
}
