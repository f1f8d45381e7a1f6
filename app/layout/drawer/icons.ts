/*
 * Builds the SVG markup of the drawer's icons once, when the module loads. Some icons come from
 * the shared set by name, others from path data written here, and the hospital reuses a path of
 * the place icons. No colour is chosen here: DrawerLabel passes one when it draws the icon, so the
 * same markup serves blue and grey entries.
 */
import { placeIconPaths, svgFromPath, svgIcon } from '../../ui';

/**
 * The outline of a sheet with a folded corner, shared by two icons that append their own strokes.
 * What is appended has to begin with an absolute M: the outline ends at (20, 8), and a relative
 * command would continue from there. For example, M10 9H8 starts afresh at (10, 9) and draws a
 * short line to the left.
 */
const SHEET = 'M15 2H6a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2V7ZM14 2v4a2 2 0 0 0 2 2h4';

/** From Lucide (see design-system/icons/drawings/LICENSE). */
export const icons = {
  star: svgFromPath(
    'M11.525 2.295a.53.53 0 0 1 .95 0l2.31 4.679a2.123 2.123 0 0 0 1.595 1.16l5.166.756a.53.53 0 0 1 .294.904l-3.736 3.638a2.123 2.123 0 0 0-.611 1.878l.882 5.14a.53.53 0 0 1-.771.56l-4.618-2.428a2.122 2.122 0 0 0-1.973 0L6.396 21.01a.53.53 0 0 1-.77-.56l.881-5.139a2.122 2.122 0 0 0-.611-1.879L2.16 9.795a.53.53 0 0 1 .294-.906l5.165-.755a2.122 2.122 0 0 0 1.597-1.16z',
  ),
  calendar: svgIcon('Calendar'),
  pencilOverSquare: svgFromPath(
    'M12 3H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-7M18.375 2.625a1 1 0 0 1 3 3l-9.013 9.014a2 2 0 0 1-.853.505l-2.873.84a.5.5 0 0 1-.62-.62l.84-2.873a2 2 0 0 1 .506-.852z',
  ),
  personCard: svgIcon('AddressCard'),
  sheetWithPulse: svgFromPath(`${SHEET}M7.5 15h2l1.5-3.5 2 6 1.5-2.5h2`),
  hospital: svgFromPath(placeIconPaths.hospital),
  person: svgIcon('User'),
  memberCard: svgFromPath(
    'M13.5 8h-3M15 2l-1 2h3a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h3M16.899 22A5 5 0 0 0 7.1 22M9 2l3 6M9 15a3 3 0 1 0 6 0a3 3 0 1 0-6 0z',
  ),
  documents: svgFromPath(
    'M15 2a2 2 0 0 1 1.414.586l4 4A2 2 0 0 1 21 8v7a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM15 2v4a2 2 0 0 0 2 2h4M5 7a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h8a2 2 0 0 0 1.732-1',
  ),
  smartphone: svgIcon('Mobile'),
  sheetWithText: svgFromPath(`${SHEET}M10 9H8M16 13H8M16 17H8`),
  gear: svgFromPath(
    'M9.671 4.136a2.34 2.34 0 0 1 4.659 0 2.34 2.34 0 0 0 3.319 1.915 2.34 2.34 0 0 1 2.33 4.033 2.34 2.34 0 0 0 0 3.831 2.34 2.34 0 0 1-2.33 4.033 2.34 2.34 0 0 0-3.319 1.915 2.34 2.34 0 0 1-4.659 0 2.34 2.34 0 0 0-3.32-1.915 2.34 2.34 0 0 1-2.33-4.033 2.34 2.34 0 0 0 0-3.831A2.34 2.34 0 0 1 6.35 6.051a2.34 2.34 0 0 0 3.319-1.915M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0z',
  ),
  questionMark: svgFromPath('M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0zM9.09 9a3 3 0 0 1 5.83 1c0 2-3 3-3 3M12 17h.01'),
  powerSwitch: svgFromPath('M12 2v10M18.4 6.6a9 9 0 1 1-12.77.04'),
};
