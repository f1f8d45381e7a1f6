import { fieldColorsOnWhite } from '@/app/forms';
import { colores, svgIcon } from '@/app/ui';

/** Of a text field whose screen tells what is wrong with it. The icon suits those of the fields that open a list. */
export const iconFieldProps = (icon: Parameters<typeof svgIcon>[0]) => ({
  ...fieldColorsOnWhite,
  icon: svgIcon(icon, colores.coloresPrimarios.azulArvelia4),
  iconWidth: 24,
  iconHeight: 24,
  verticalMargin: 0,
  validateInput: false,
});
