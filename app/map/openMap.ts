import { hasGoogleServices } from '@/platform/googleServices';

import type { Navigation } from '../routes';
import type { MapParams } from './MapParams';

/** Shows the way to a place, on top of the screen. Phones without Google's services have a map of their own. */
export async function openMap(navigation: Navigation, params: MapParams): Promise<void> {
  navigation.push((await hasGoogleServices()) ? 'Map' : 'MapHMS', params);
}
