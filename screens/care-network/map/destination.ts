import { Platform } from 'react-native';

import type { MapDestination } from '@/app/map';
import type { MapPoint } from '@/platform/map';

/**
 * Returns undefined if the position is unknown. Makes the longitude negative if its minus sign is missing, since
 * Colombia lies west of Greenwich.
 */
export function placeOf({ latitude, longitude }: MapDestination): MapPoint | undefined {
  // With `Number`, a value such as "4,64" counts as unknown. `parseFloat` would read it as 4, which is another place.
  const place = { latitude: Number(latitude), longitude: -Math.abs(Number(longitude)) };
  return place.latitude && place.longitude ? place : undefined;
}

/** Escapes only characters with a special meaning in URLs. `openUrl` escapes the others where necessary. */
const escaped = (text: string) => text.replace(/[&#?%]/g, encodeURIComponent);

/**
 * Returns a URL that opens the place in the phone's map app. If its position is unknown, the app searches for the name
 * and address.
 */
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
