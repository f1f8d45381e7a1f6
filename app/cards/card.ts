import { colores } from '../ui';

/** The white, rounded and raised ground of a card. */
export const card = {
  backgroundColor: colores.blanco.blanco100,
  borderRadius: 12,
  // Older phones draw no such shadow.
  borderWidth: 1,
  borderColor: colores.gris.grisClaro2,
  boxShadow: '0 2px 6px rgba(0,0,0,0.18)',
};
