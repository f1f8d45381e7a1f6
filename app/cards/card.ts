import { colores } from '../ui';

export const card = {
  backgroundColor: colores.blanco.blanco100,
  borderRadius: 12,
  // On older phones, which don't support `boxShadow`, the border separates the card from the background.
  borderWidth: 1,
  borderColor: colores.gris.grisClaro2,
  boxShadow: '0 2px 6px rgba(0,0,0,0.18)',
};
