import { colores } from '../look';

/** The colours of a field on a white ground. By themselves fields suit a blue one. */
export const onWhite = {
  colorText: colores.gris.grisOscuro1,
  colorLabel: colores.gris.grisOscuro2,
  colorLabelTransition: colores.coloresPrimarios.azulArvelia2,
  colorBorder: colores.gris.gris,
  colorErrorText: colores.coloresDeServicio.rojoError,
};
