/*
 * Builds the icons of the help screens from SVG path data. Some icons join a shared shape and
 * further details into one string. That works because each piece begins with an absolute `M`,
 * which starts a new subpath wherever the piece before it ended.
 */
import { svgFromPath } from '@/app/ui';

const SCREEN = 'M5 4.5h14a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z';
const SHEET = 'M6 2h12a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z';
/**
 * The outline stays open at the lower right, which leaves room for the handset that `contact`
 * appends.
 */
const ENVELOPE = 'M10.5 17H4a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h15a2 2 0 0 1 2 2v4.5M21 6l-8.2 5a2.5 2.5 0 0 1-2.6 0L2 6';
const HANDSET =
  'M18.81 18.46a.42.42 0 0 0 .51-.13l.15-.2a.84.84 0 0 1 .67-.33h1.26a.84.84 0 0 1 .84.84v1.26a.84.84 0 0 1-.84.84 7.56 7.56 0 0 1-7.56-7.56.84.84 0 0 1 .84-.84h1.26a.84.84 0 0 1 .84.84v1.26a.84.84 0 0 1-.34.67l-.2.15a.42.42 0 0 0-.12.52 5.88 5.88 0 0 0 2.69 2.68z';

/** Like the design system's icons, these come from Lucide or are modelled on it. */
export const icons = {
  questionMark: svgFromPath('M7.5 8a4.5 4.2 0 1 1 6.6 3.7c-1.3.7-2.1 1.6-2.1 3v.8M12 20h.01'),
  video: svgFromPath(`${SCREEN}M10 15.2l5.2-3.2L10 8.8z`),
  instructions: svgFromPath(`${SHEET}M8 6.5h3.5V10H8zM15 7h1M15 10h1M8 14h8M8 18h8`),
  contact: svgFromPath(ENVELOPE + HANDSET),
  documents: svgFromPath(
    'M15 2h-4a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2V8l-6-6v5a1 1 0 0 0 1 1h5M12.5 11h5M12.5 14h5M5 7a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h8a2 2 0 0 0 1.73-1',
  ),
};
