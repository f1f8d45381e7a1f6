/*
 * Builds SVG markup as a string for 24 by 24 outline icons, either from raw path data or from the
 * path of a named design-system drawing.
 */
import type { RegularIcons } from '@/design-system';
import { regular } from '@/design-system/icons/drawings/regular';

export const svgFromPath = (pathData: string, color = 'currentColor', lineWidth = 2) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="${lineWidth}" stroke-linecap="round" stroke-linejoin="round"><path d="${pathData}"/></svg>`;

export const svgIcon = (name: keyof typeof RegularIcons, color?: string) => svgFromPath(regular[name]!.lines!, color);
