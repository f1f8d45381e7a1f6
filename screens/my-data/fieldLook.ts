import { onWhite } from '@/app/forms';
import { colores, outline } from '@/app/look';

/** Of a text field whose screen tells what is wrong with it. The icon suits those of the fields that open a list. */
export const fieldLook = (icon: Parameters<typeof outline>[0]) => ({
  ...onWhite,
  icon: outline(icon, colores.coloresPrimarios.azulArvelia4),
  iconWidth: 24,
  iconHeight: 24,
  verticalMargin: 0,
  validateInput: false,
});
