import { colores } from '../ui';

/** The colours of a field on a white ground. By themselves fields suit a blue one. */
export const fieldColorsOnWhite = {
  colorText: colores.gris.grisOscuro1,
  colorLabel: colores.gris.grisOscuro2,
  colorLabelTransition: colores.coloresPrimarios.azulArvelia2,
  colorBorder: colores.gris.gris,
  colorErrorText: colores.coloresDeServicio.rojoError,
};

/** Those of a field that is a grey band with a blue line. */
export const greyFieldColors = {
  ...fieldColorsOnWhite,
  colorLabelTransition: colores.coloresPrimarios.azulArvelia1,
  colorBackground: colores.gris.grisClaro2,
  colorBorder: colores.coloresPrimarios.azulArvelia4,
};
