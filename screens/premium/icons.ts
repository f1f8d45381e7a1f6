import { svgFromPath } from '@/app/ui';

/** For large icons, whose lines would look too thick at the usual width. */
const large = (lines: string) => svgFromPath(lines, '#fff', 1.2);

/** Like the design system's icons, these come from Lucide or are modelled on it. */
export const icons = {
  handWithCoin: svgFromPath(
    'M11 15h2a2 2 0 1 0 0-4h-3c-.6 0-1.1.2-1.4.6L3 17M7 21l1.6-1.4c.3-.4.8-.6 1.4-.6h4c1.1 0 2.1-.4 2.8-1.2l4.6-4.4a2 2 0 0 0-2.75-2.91l-4.2 3.9M2 16l6 6M13.5 1v8M15.6 2.6h-3.1a1.4 1.4 0 0 0 0 2.8h2a1.4 1.4 0 0 1 0 2.8h-3.1',
  ),
  receipt: svgFromPath('M12 17V7M16 8h-6a2 2 0 0 0 0 4h4a2 2 0 0 1 0 4H8M4 2v20l2-1 2 1 2-1 2 1 2-1 2 1 2-1 2 1V2z'),
  sheetWithGlass: svgFromPath(
    'M10 22H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v6M11 5v8M13 6.5h-3a1.25 1.25 0 0 0 0 2.5h2a1.25 1.25 0 0 1 0 2.5H9M13.5 17a3 3 0 1 0 6 0a3 3 0 1 0-6 0zM18.7 19.2L21.5 22',
  ),
  card: large(
    'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM2 8.5h20M2 11.5h20M15.5 15.5H19',
  ),
  twoCards: large(
    'M4 9h11a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zM5 12.5h3v2H5zM5 17.5h6M7 9V6a2 2 0 0 1 2-2h11a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2h-3M10 7h12',
  ),
};
