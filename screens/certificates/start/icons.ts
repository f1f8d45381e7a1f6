import { menuIcons } from '@/app/layout';
import { svgFromPath } from '@/app/ui';

/** The shapes are from Lucide or based on it (design-system/icons/drawings/LICENSE). */
export const icons = {
  document: menuIcons.sheetWithText,
  documentWithCoin: svgFromPath(
    'M16 22h2a2 2 0 0 0 2-2V7l-5-5H6a2 2 0 0 0-2 2v3M14 2v4a2 2 0 0 0 2 2h4M2 16a6 6 0 1 0 12 0a6 6 0 1 0-12 0zM8 13.6v4.8',
  ),
  clipboard: svgFromPath(
    'M9 2h6a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H9a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1zM16 4h2a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h2M12 11h4M12 16h4M8 11h.01M8 16h.01',
  ),
};
