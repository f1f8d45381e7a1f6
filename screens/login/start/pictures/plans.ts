/*
 * Draws a plan selection as an SVG string: a sheet with a blue header and three contract cards
 * below it. The cards start 72 apart and are 66 high with their border, which leaves gaps of 6.
 */
import { blue, box, coral, disc, green, grey, line, picture, portrait, sheet, text } from './parts';

/**
 * The border is a grey box that is 1 unit larger on each side than the white one over it.
 */
function contract(y: number, plan: string, number: string, state: string, color: string) {
  return (
    box(58, y - 1, 259, 66, line, 9) +
    box(59, y, 257, 64, '#ffffff', 8) +
    text(72, y + 24, plan, { size: 15, bold: true }) +
    text(72, y + 46, `Contrato No. ${number}`, { color: grey }) +
    text(304, y + 46, state, { anchor: 'end' }) +
    disc(state === 'Habilitado' ? 234 : 214, y + 41.5, 4, color)
  );
}

export const plans = picture(
  sheet(42, 24, 291, 332),
  `<path d="M42 94V40A16 16 0 0 1 58 24H317A16 16 0 0 1 333 40V94z" fill="${blue}"/>`,
  text(60, 48, 'EPS', { size: 17, color: '#ffffff', bold: true }),
  text(60, 66, 'Régimen contributivo', { color: '#ffffff' }),
  text(60, 83, 'Estado - Habilitado', { color: '#ffffff' }),
  portrait(300, 59, 21),
  text(60, 121, 'Selecciona el plan de EPS', { size: 16, color: blue, bold: true }),
  contract(134, 'Plan Premium', '204587', 'Habilitado', green),
  contract(206, 'Régimen contributivo', '103826', 'Habilitado', green),
  contract(278, 'Plan Premium', '201953', 'No habilitado', coral),
);
