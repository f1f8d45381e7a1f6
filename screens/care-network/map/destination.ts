import { Platform } from 'react-native';

import type { MapDestination } from '@/app/map';
import type { MapPoint } from '@/platform/map';

/** Where the destination lies, always west of Greenwich. Nothing when its position is unknown. */
export function placeOf({ latitude, longitude }: MapDestination): MapPoint | undefined {
  // A text that is no number as a whole names another place.
  const place = { latitude: Number(latitude), longitude: -Math.abs(Number(longitude)) };
  return place.latitude && place.longitude ? place : undefined;
}

/** A text within an address. The opener escapes the rest where that is needed. */
const escaped = (text: string) => text.replace(/[&#?%]/g, encodeURIComponent);

/** What the phone's own maps are asked for: the position, or else what the destination is called. */
export function directionsUrl(destination: MapDestination, isLabelled = true): string {
  const { nombre, direccion } = destination;
  const place = placeOf(destination);
  const isIos = Platform.OS === 'ios';
  const start = isIos ? 'maps:0,0?q=' : 'geo:0,0?q=';
  if (!place) return start + escaped([nombre, direccion].filter(Boolean).join(', '));

  const position = `${place.latitude},${place.longitude}`;
  if (!isLabelled) return start + position;
  return start + (isIos ? `${escaped(nombre)}@${position}` : `${position}(${escaped(nombre)})`);
}
