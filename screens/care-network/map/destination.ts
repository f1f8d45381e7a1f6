import { Platform } from 'react-native';

import type { MapDestination } from '@/app/map';
import type { MapPoint } from '@/platform/map';

/** Adds a longitude's minus sign if it is missing, since Colombia lies west of Greenwich. */
export function placeOf({ latitude, longitude }: MapDestination): MapPoint | undefined {
  // `parseFloat` would read "4,64" as 4, which is another place. `Number` rejects it.
  const place = { latitude: Number(latitude), longitude: -Math.abs(Number(longitude)) };
  return place.latitude && place.longitude ? place : undefined;
}

/** `openUrl` escapes other characters where necessary. */
const escaped = (text: string) => text.replace(/[&#?%]/g, encodeURIComponent);

/** If the position is unknown, the map app searches for the name and address. */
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
