import { svgFromPath } from '@/app/ui';

/** The shapes are from Lucide (design-system/icons/drawings/LICENSE). */
export const icons = {
  write: svgFromPath(
    'M12.5 22H18a2 2 0 0 0 2-2V7l-5-5H6a2 2 0 0 0-2 2v9.5M14 2v4a2 2 0 0 0 2 2h4M13.378 15.626a1 1 0 1 0-3.004-3.004l-5.01 5.012a2 2 0 0 0-.506.854l-.837 2.87a.5.5 0 0 0 .62.62l2.87-.837a2 2 0 0 0 .854-.506z',
  ),
  find: svgFromPath(
    'M14 2v4a2 2 0 0 0 2 2h4M4.268 21a2 2 0 0 0 1.727 1H18a2 2 0 0 0 2-2V7l-5-5H6a2 2 0 0 0-2 2v3M9 18l-1.5-1.5M2 14a3 3 0 1 0 6 0a3 3 0 1 0-6 0z',
  ),
};
