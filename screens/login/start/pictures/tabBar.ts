/*
 * Draws the lower end of a phone with a tab bar, as an SVG string. The phone's outline starts at
 * the upper edge of the drawing, so it looks cut off there.
 */
import { blue, box, disc, grey, icon, line, mist, picture, text } from './parts';

/**
 * `x` is the centre of the tab: the icon is 40 wide and starts 20 to the left. Blue marks the
 * selected tab, which also makes its label bold.
 */
const tab = (x: number, drawing: string, label: string, color: string) =>
  icon(drawing, x - 20, 238, 40, color) +
  text(x, 309, label, { size: 17, color, bold: color === blue, anchor: 'middle' });

export const tabBar = picture(
  `<path d="M27 0H348V312A40 40 0 0 1 308 352H67A40 40 0 0 1 27 312z" fill="#CBD5DB"/>`,
  `<path d="M37 0H338V310A32 32 0 0 1 306 342H69A32 32 0 0 1 37 310z" fill="#F7FAFC"/>`,
  `<path d="M57 0H318V70A14 14 0 0 1 304 84H71A14 14 0 0 1 57 70z" fill="${mist}"/>`,
  box(57, 108, 122, 92, mist, 14),
  box(196, 108, 122, 92, mist, 14),
  `<path d="M37 222H338V310A32 32 0 0 1 306 342H69A32 32 0 0 1 37 310z" fill="#ffffff"/>`,
  box(37, 221, 301, 1.5, line),
  disc(92, 258, 29, mist),
  tab(92, 'Home', 'Inicio', blue),
  tab(187, 'Calendarioagenda', 'Citas', grey),
  tab(282, 'MisDatos', 'Mis Datos', grey),
);
