/*
 * Defines the colours of icon buttons for each background name and state. The sets describe the
 * contained variant, and `outlinedLook` derives the outlined one from them by turning backgrounds
 * into rings. Both results fit `IconButtonLook`, so the button can use either without knowing the
 * variant.
 */
import type { ViewStyle } from 'react-native';

import type { Theme } from '../theme';
import type { BgColors } from './variants';

export interface IconButtonLook {
  icon: ViewStyle & { fill: string };
  pressed: ViewStyle;
  disabled: ViewStyle & { fill: string };
}

/**
 * Narrows the look so that each state is sure to have a background colour, which `outlinedLook`
 * needs for its rings.
 */
interface ColorSet extends IconButtonLook {
  icon: IconButtonLook['icon'] & { backgroundColor: string; fillOutlined: string };
  pressed: { backgroundColor: string };
  disabled: { backgroundColor: string; fill: string };
}

export function colorSets({ colors }: Theme): Record<BgColors, ColorSet> {
  const { main, supplementary } = colors.tonalitys;
  const grey = colors.neutralColors;

  // The background doubles as `fillOutlined`: without a filled frame, the icon takes the colour
  // that the frame would have had. The parameters are all strings, so the compiler can't notice
  // two that are swapped.
  const set = (backgroundColor: string, fill: string, pressed: string, disabled: string, disabledFill: string) => ({
    icon: { backgroundColor, fill, fillOutlined: backgroundColor },
    pressed: { backgroundColor: pressed },
    disabled: { backgroundColor: disabled, fill: disabledFill },
  });
  // The transparent set is written out because its outlined fill can't be its background, which
  // would make the icon invisible. Its elevation of 0 removes the shadow of the frame.
  return {
    primary: set(main[600], grey[200], main[800], grey[600], grey[300]),
    secondary: set(supplementary[300], grey[200], supplementary[900], grey[600], grey[300]),
    main: set(main[400], grey[200], main[800], grey[300], grey[600]),
    neutral: set(grey[100], main[600], grey[400], grey[300], grey[600]),
    suplementary: set(supplementary[500], grey[200], supplementary[600], grey[300], grey[600]),
    white: set(grey[200], main[600], grey[300], grey[200], grey[500]),
    dark: set(supplementary[900], grey[200], supplementary[900], grey[200], grey[500]),
    transparent: {
      icon: { backgroundColor: 'transparent', elevation: 0, fill: grey[200], fillOutlined: grey[200] },
      pressed: { backgroundColor: 'transparent' },
      disabled: { backgroundColor: 'transparent', fill: grey[600] },
    },
  };
}

/**
 * For `primary`, the ring and the icon both take `main[600]`, the pressed ring `main[800]`, and
 * the disabled state a `grey[600]` ring around a `grey[300]` icon. No background is set, so the
 * frame stays unfilled.
 */
export function outlinedLook({ icon, pressed, disabled }: ColorSet): IconButtonLook {
  const ring = (color: string) => ({ borderWidth: 2, borderColor: color });
  return {
    icon: { ...ring(icon.backgroundColor), fill: icon.fillOutlined },
    pressed: ring(pressed.backgroundColor),
    disabled: { ...ring(disabled.backgroundColor), fill: disabled.fill },
  };
}
