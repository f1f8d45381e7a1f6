/*
 * Draws a list of four options on a white sheet, as an SVG string.
 */
import { box, disc, icon, line, mist, picture, sheet, text } from './parts';

const options = [
  ['AddressCard', 'Información básica'],
  ['Envelope', 'Información de contacto'],
  ['Lock', 'Cambiar contraseña'],
  ['CerrarSesion', 'Cerrar sesión'],
] as const;

export const myData = picture(
  sheet(42, 48, 291, 288),
  ...options.map(([drawing, label], index) => {
    // Four rows of 72 fill the sheet's height of 288 exactly, so a fifth needs a higher sheet. The
    // first row has no rule above it.
    const y = 48 + index * 72;
    return (
      (index > 0 ? box(62, y, 251, 1, line) : '') +
      disc(82, y + 36, 21, mist) +
      icon(drawing, 71, y + 25, 22) +
      text(116, y + 41, label, { size: 16 }) +
      icon('Chevronright', 300, y + 27, 18)
    );
  }),
);
