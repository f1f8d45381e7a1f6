import type { ColorValue } from 'react-native';

import { colores } from '../ui';

/** What a screen paints its fields with. */
export interface FieldColors {
  colorText?: ColorValue;
  colorLabel?: ColorValue;
  /** Of a label that has risen. */
  colorLabelTransition?: ColorValue;
  colorBorder?: ColorValue;
  colorErrorText?: ColorValue;
  colorBackground?: ColorValue;
}

const white = colores.blanco.blanco100;

export const fieldColors = (
  {
    colorText = white,
    colorLabel = white,
    colorLabelTransition = white,
    colorBorder = white,
    colorErrorText = colorText,
    colorBackground = 'transparent',
  }: FieldColors,
  hasError: boolean,
) => ({
  text: colorText,
  label: colorLabel,
  raisedLabel: colorLabelTransition,
  background: colorBackground,
  /** Of all that turns red with an error. */
  state: hasError ? colorErrorText : colorText,
  underline: hasError ? colorErrorText : colorBorder,
});
