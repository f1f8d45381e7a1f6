import type { RegularIcons } from '@/design-system';
import { regular } from '@/design-system/icons/drawings/regular';

/** Lines in a box of 24 by 24 as the SVG text of an outline like the kit's. Without a colour it takes that of its place. */
export const svgFromPath = (lines: string, color = 'currentColor', lineWidth = 2) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="${color}" stroke-width="${lineWidth}" stroke-linecap="round" stroke-linejoin="round"><path d="${lines}"/></svg>`;

/** An outline of the kit as SVG text. */
export const svgIcon = (name: keyof typeof RegularIcons, color?: string) => svgFromPath(regular[name]!.lines!, color);
