import { decorative } from './decorative';
import type { Drawing } from './Drawing';
import { regular } from './regular';
import { solid } from './solid';

/** The sets to search for an icon of each type, in this order. */
export const drawingSets: Record<string, Record<string, Drawing>[]> = {
  'decorative/MP': [decorative],
  solid: [solid, regular],
  regular: [regular, solid],
};
