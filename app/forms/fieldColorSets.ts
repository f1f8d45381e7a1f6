/*
 * Gives two ready-made sets of field colours, with the second built from the first.
 */
import { colores } from '../ui';

/** The default colours are made for a blue background. */
export const fieldColorsOnWhite = {
  colorText: colores.gris.grisOscuro1,
  colorLabel: colores.gris.grisOscuro2,
  colorLabelTransition: colores.coloresPrimarios.azulArvelia2,
  colorBorder: colores.gris.gris,
  colorErrorText: colores.coloresDeServicio.rojoError,
};

/**
 * The spread comes first, so the label and border colours below replace those for white.
 */
export const greyFieldColors = {
  ...fieldColorsOnWhite,
  colorLabelTransition: colores.coloresPrimarios.azulArvelia1,
  colorBackground: colores.gris.grisClaro2,
  colorBorder: colores.coloresPrimarios.azulArvelia4,
};
