/*
 * Provides the colours and drawing helpers from which the pictures are put together. Each helper
 * returns a piece of SVG markup, and `picture` joins the pieces in the order given, so a later
 * piece covers an earlier one. Coordinates are units of a 375 by 402 drawing, not screen points.
 * Boxes, sheets and icons are placed by their upper left corner, discs and portraits by their
 * centre.
 */
import { colores } from '@/app/ui';
import { decorative } from '@/design-system/icons/drawings/decorative';
import { regular } from '@/design-system/icons/drawings/regular';

export const { azulArvelia1: deepBlue, azulArvelia4: blue } = colores.coloresPrimarios;
export const { grisOscuro2: ink, gris: grey, grisClaro1: line } = colores.gris;
export const { verde100: green, rojo50: coral } = colores.coloresDeServicio;
export const mist = '#D6EEF9';
export const sky = '#8FD0EF';
export const skin = '#E3B394';

/**
 * If both sets have a drawing of the same name, the one from `decorative` is used.
 */
const icons = { ...regular, ...decorative };

/** Leave the lowest 40 units empty, because the page dots are shown there. */
export const picture = (...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="375" height="402" viewBox="0 0 375 402">${parts.join('')}</svg>`;

interface TextOptions {
  size?: number;
  color?: string;
  bold?: boolean;
  anchor?: 'start' | 'middle' | 'end';
}

/** `y` is the baseline. */
export const text = (x: number, y: number, words: string, { size = 13, color = ink, bold, anchor }: TextOptions = {}) =>
  `<text x="${x}" y="${y}" font-family="Roboto-${bold ? 'Bold' : 'Regular'}" font-size="${size}" fill="${color}"` +
  `${anchor ? ` text-anchor="${anchor}"` : ''}>${words}</text>`;

export const box = (x: number, y: number, width: number, height: number, color: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

export const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/**
 * Drawings use a grid of 24 units. A size of 15 scales by 0.625, which also thins the stroke from
 * 2 to 1.25. The name must exist, and `tint` is an optional faint fill under the lines.
 */
export function icon(name: string, x: number, y: number, size: number, color = blue) {
  const { tint, lines } = icons[name]!;
  return (
    `<g transform="translate(${x} ${y}) scale(${size / 24})">` +
    (tint ? `<path d="${tint}" fill="${color}" fill-opacity="0.2"/>` : '') +
    `<path d="${lines}" fill="none" stroke="${color}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></g>`
  );
}

/**
 * The grey box behind sticks out by 3 at the sides, 1 at the top and 6 at the bottom, which looks
 * like a shadow.
 */
export const sheet = (x: number, y: number, width: number, height: number) =>
  box(x - 3, y - 1, width + 6, height + 7, '#E2E6E9', 19) + box(x, y, width, height, '#ffffff', 16);

/**
 * Drawn with a radius of 20 and then scaled, so a radius of 18 gives a factor of 0.9. The white
 * disc leaves a ring around the smaller one.
 */
export const portrait = (x: number, y: number, radius: number) =>
  `<g transform="translate(${x} ${y}) scale(${radius / 20})">` +
  disc(0, 0, 20, '#ffffff') +
  disc(0, 0, 18, mist) +
  `<path d="M-12.5 13A13 13 0 0 1 12.5 13A18 18 0 0 1 -12.5 13z" fill="${deepBlue}"/>` +
  disc(0, -3.5, 7.5, skin) +
  '<path d="M-8 -3A8 8 0 0 1 8 -3C5 -4 2 -6 0.5 -8C-1 -6 -5 -4 -8 -3z" fill="#5B4A42"/></g>';
