import { fieldColorsOnWhite } from '@/app/forms';
import { colores, svgIcon } from '@/app/ui';

/** The icon looks like the icons of `SelectorField`. */
export const iconFieldProps = (icon: Parameters<typeof svgIcon>[0]) => ({
  ...fieldColorsOnWhite,
  icon: svgIcon(icon, colores.coloresPrimarios.azulArvelia4),
  iconWidth: 24,
  iconHeight: 24,
  verticalMargin: 0,
  validateInput: false,
});
