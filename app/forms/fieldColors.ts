import type { ColorValue } from 'react-native';

import { colores } from '../ui';

export interface FieldColors {
  colorText?: ColorValue;
  colorLabel?: ColorValue;
  /** The colour of the label while it is above the text. */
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
  /** For parts that change colour when there is an error. */
  state: hasError ? colorErrorText : colorText,
  underline: hasError ? colorErrorText : colorBorder,
});
