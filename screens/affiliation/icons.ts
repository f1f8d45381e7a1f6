/*
 * Draws two icons by adding strokes to a shared outline; each addition starts with an absolute
 * move, so it does not depend on where the outline ends.
 */
import { svgFromPath } from '@/app/ui';

const SHEET_AND_LENS =
  'M14 2v4a2 2 0 0 0 2 2h4M4.268 21a2 2 0 0 0 1.727 1H18a2 2 0 0 0 2-2V7l-5-5H6a2 2 0 0 0-2 2v3M9 18l-1.5-1.5M2 14a3 3 0 1 0 6 0a3 3 0 1 0-6 0z';

/** The sheet and the lens are from Lucide (design-system/icons/drawings/LICENSE). */
export const icons = {
  affiliation: svgFromPath(`${SHEET_AND_LENS}M12 12h4M12 17h4`),
  arrears: svgFromPath(`${SHEET_AND_LENS}M16 12h-2.2a1.4 1.4 0 0 0 0 2.8h.9a1.4 1.4 0 0 1 0 2.8h-2.2M14.2 11v8`),
};
