import { decorative } from './decorative';
import type { Drawing } from './Drawing';
import { regular } from './regular';
import { solid } from './solid';

/** For each icon type, the sets that are searched for the icon, in this order. */
export const drawingSets: Record<string, Record<string, Drawing>[]> = {
  'decorative/MP': [decorative],
  solid: [solid, regular],
  regular: [regular, solid],
};
