import { decode } from '@googlemaps/polyline-codec';

import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import { service_method, withQuery } from '@/core/requests';
import { parameter } from '@/core/store';
import type { MapPoint } from '@/platform/map';

const text = ({ latitude, longitude }: MapPoint) => `${latitude},${longitude}`;

export async function fetchDirections(from: MapPoint, to: MapPoint): Promise<MapPoint[] | undefined> {
  const url = withQuery(`${settings.GEOCODING_URL}/maps/api/directions/json`, {
    origin: text(from),
    destination: text(to),
    language: 'en',
    key: parameter('GOOGLE_MAPS_API_KEY'),
  });
  const { dataBody } = await service_method(url, constantesLocales.GET_METHOD, {}, null, undefined, false, false);

  const line = dataBody.routes?.[0]?.overview_polyline?.points;
  if (typeof line !== 'string') return undefined;
  const route = decode(line).map(([latitude, longitude]) => ({ latitude, longitude }));
  return route.length > 1 ? route : undefined;
}
