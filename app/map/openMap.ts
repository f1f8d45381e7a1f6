import { hasGoogleServices } from '@/platform/googleServices';

import type { Navigation } from '../routes';
import type { MapParams } from './MapParams';

/** Phones without Google services need a different map screen. */
export async function openMap(navigation: Navigation, params: MapParams): Promise<void> {
  navigation.push((await hasGoogleServices()) ? 'Map' : 'MapHMS', params);
}
