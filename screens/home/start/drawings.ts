/** A tile's icon as SVG path data. */
export interface Drawing {
  /**
   * Goes into the markup unescaped, and `inBlue` derives the gradient's id from it, so use plain
   * words with one space at most.
   */
  title: string;
  /**
   * The size of the view box. Keep the width no larger than the height, or the width would limit
   * the scale in a square icon.
   */
  width: number;
  height: number;
  /** The area with a pale fill. */
  wash: string;
  /**
   * Stroked but not filled, so open paths are fine here.
   */
  lines: string;
  /**
   * Filled by the even-odd rule, so a shape inside another one cuts a hole.
   */
  solid?: string;
}

/** As a share of the icon's height. All icons are scaled to the same height, so their lines look equally thick. */
const STROKE_WIDTH = 0.058;

/**
 * `square(4.8, 8.6, 2.8)` gives 'M4.8 8.6h2.8v2.8h-2.8z', with x and y as the top left corner.
 */
const square = (x: number, y: number, side: number) => `M${x} ${y}h${side}v${side}h${-side}z`;
/**
 * Combines each row with each column: two rows and three columns give six squares.
 */
const squares = (side: number, rows: number[], columns: number[]) =>
  rows.flatMap((y) => columns.map((x) => square(x, y, side))).join('');
/**
 * Uses two half circles, because an arc that ends where it starts draws nothing.
 */
const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
/**
 * `arm` runs from the centre to a tip, and `half` is half the thickness of a bar. With 2.7 and
 * 0.9, the cross is 5.4 across and its bars are 1.8 thick.
 */
const cross = (x: number, y: number, arm: number, half: number) =>
  `M${x - half} ${y - arm}h${2 * half}v${arm - half}h${arm - half}v${2 * half}h${half - arm}v${arm - half}h${-2 * half}` +
  `v${half - arm}h${half - arm}v${-2 * half}h${arm - half}z`;

export const calendar: Drawing = {
  title: 'calendar copy',
  width: 24,
  height: 25,
  wash: 'M3.5 3.5h17A2.5 2.5 0 0 1 23 6v12.5L17.5 24h-14A2.5 2.5 0 0 1 1 21.5V6a2.5 2.5 0 0 1 2.5-2.5z',
  lines:
    'M16.5 24h-13A2.5 2.5 0 0 1 1 21.5V6a2.5 2.5 0 0 1 2.5-2.5h17A2.5 2.5 0 0 1 23 6v11.5c0 .8-.3 1.5-.9 2.1l-3.5 3.5c-.6.6-1.3.9-2.1.9z' +
    'M17 24c.9-1.7 1.1-3.5.8-5.3 1.8.3 3.6.1 5.2-.7M6 1v4.5M10 1v4.5M14 1v4.5M18 1v4.5',
  solid: squares(2.8, [8.6, 13.4], [4.8, 10.6, 16.4]),
};

/**
 * The wash repeats the outline that opens `lines`, so change both together.
 */
export const certificate: Drawing = {
  title: 'medical',
  width: 20,
  height: 26,
  wash: 'M12.5 1h-9A2.5 2.5 0 0 0 1 3.5v19A2.5 2.5 0 0 0 3.5 25h13a2.5 2.5 0 0 0 2.5-2.5v-15z',
  lines:
    'M12.5 1h-9A2.5 2.5 0 0 0 1 3.5v19A2.5 2.5 0 0 0 3.5 25h13a2.5 2.5 0 0 0 2.5-2.5v-15z' +
    'M12.5 1v4.5a2 2 0 0 0 2 2H19M5 12.3h10M5 15.3h10M5 18.3h10M5 21.3h5.5',
  solid: cross(6.6, 6.6, 2.7, 0.9),
};

/**
 * The sheet's outline stays open between x 6 and 14, where the clip is drawn.
 */
export const record: Drawing = {
  title: 'record',
  width: 20,
  height: 27,
  wash: 'M3.5 3.5H6v-1A1.5 1.5 0 0 1 7.5 1h5A1.5 1.5 0 0 1 14 2.5v1h2.5A2.5 2.5 0 0 1 19 6v17.5a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 1 23.5V6a2.5 2.5 0 0 1 2.5-2.5z',
  lines:
    'M6 3.5H3.5A2.5 2.5 0 0 0 1 6v17.5A2.5 2.5 0 0 0 3.5 26h13a2.5 2.5 0 0 0 2.5-2.5V6a2.5 2.5 0 0 0-2.5-2.5H14' +
    'M7.5 1h5A1.5 1.5 0 0 1 14 2.5v2A1.5 1.5 0 0 1 12.5 6h-5A1.5 1.5 0 0 1 6 4.5v-2A1.5 1.5 0 0 1 7.5 1z' +
    'M4.5 12.5h2.3l1.5-3.3 2.6 6.3 1.7-3h2.9M5 19h10M5 22.3h6',
};

/**
 * The sheet's right edge has a gap from y 9.5 to 20.8, which makes room for the pen.
 */
export const report: Drawing = {
  title: 'report',
  width: 22,
  height: 26,
  wash:
    'M11.5 1h-8A2.5 2.5 0 0 0 1 3.5v19A2.5 2.5 0 0 0 3.5 25H15a2.5 2.5 0 0 0 2.5-2.5v-1.7l-1-1.5-.2-5.6 1.2-4.2V7z' +
    'M17.7 12.3l-6.4 6.4-1 3.9 3.9-1 6.4-6.4a2.05 2.05 0 0 0-2.9-2.9z',
  lines:
    'M17.5 9.5V7l-6-6h-8A2.5 2.5 0 0 0 1 3.5v19A2.5 2.5 0 0 0 3.5 25H15a2.5 2.5 0 0 0 2.5-2.5v-1.7' +
    'M11.5 1v4a2 2 0 0 0 2 2h4M5 12.5h7.5M5 16h4.5M5 19.5h2.5' +
    'M17.7 12.3a2.05 2.05 0 0 1 2.9 2.9l-6.4 6.4-3.9 1 1-3.9z',
  solid: cross(6.4, 6.6, 2.7, 0.9),
};

const heart = 'M12 26C6 22.2 3 19.3 3 16A4.6 4.6 0 0 1 12 14.3A4.6 4.6 0 0 1 21 16C21 19.3 18 22.2 12 26z';

/**
 * The tube ends at y 15.5, exactly where the disc of radius 2.5 around y 18 begins.
 */
export const love: Drawing = {
  title: 'love',
  width: 24,
  height: 27,
  wash: heart,
  lines: `${heart}M8.2 1.5H6.5V4a5.5 5 0 0 0 11 0V1.5h-1.7M12 9v6.5`,
  solid: disc(12, 18, 2.5) + disc(8.4, 1.5, 1.3) + disc(15.6, 1.5, 1.3),
};

/**
 * The cross lies within the disc, so it appears as a hole.
 */
export const hospital: Drawing = {
  title: 'sign',
  width: 24,
  height: 24,
  wash: 'M8.5 1h7A1.5 1.5 0 0 1 17 2.5V9.5h4.5A1.5 1.5 0 0 1 23 11v12H1V11a1.5 1.5 0 0 1 1.5-1.5H7v-7A1.5 1.5 0 0 1 8.5 1z',
  lines:
    'M7 23V2.5A1.5 1.5 0 0 1 8.5 1h7A1.5 1.5 0 0 1 17 2.5V23M7 9.5H2.5A1.5 1.5 0 0 0 1 11v12h22V11a1.5 1.5 0 0 0-1.5-1.5H17' +
    'M10 23v-5.5a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1V23',
  solid: disc(12, 7.5, 3.2) + cross(12, 7.5, 2, 0.65) + squares(1.5, [12.7, 16, 19.3], [3.25, 19.25]),
};

const svg = ({ title, width, height, wash, lines, solid }: Drawing, color: string, defs = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
  `<title>${title}</title>${defs}<path d="${wash}" fill="${color}" fill-opacity="0.18"/>` +
  `<path d="${lines}" fill="none" stroke="${color}" stroke-width="${STROKE_WIDTH * height}" stroke-linecap="round" stroke-linejoin="round"/>` +
  `${solid ? `<path d="${solid}" fill="${color}" fill-rule="evenodd"/>` : ''}</svg>`;

/**
 * `userSpaceOnUse` spreads the gradient over the whole drawing. By default it would start again
 * for each path's own bounds.
 */
export function inBlue(drawing: Drawing): string {
  const id = drawing.title.replace(' ', '-');
  const gradient =
    `<defs><linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="${drawing.width}" y2="${drawing.height}">` +
    '<stop offset="0" stop-color="#01569C"/><stop offset="1" stop-color="#00B5EE"/></linearGradient></defs>';
  return svg(drawing, `url(#${id})`, gradient);
}

export const inWhite = (drawing: Drawing): string => svg(drawing, '#ffffff');
