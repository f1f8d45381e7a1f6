/*
 * Answers a position with the nearest town from a small fixed table, in the shape of a Google
 * geocoding response. There is no distance limit, so a position far outside Colombia still gets
 * one of these towns.
 */
import { badRequest, ok, type Operation } from '../operation';
import { setting } from '../settings';

const places = [
  ['Bogotá', 'Bogotá', 4.6, -74.08],
  ['Medellín', 'Antioquia', 6.25, -75.57],
  ['Cali', 'Valle del Cauca', 3.44, -76.52],
  ['Barranquilla', 'Atlántico', 10.97, -74.78],
  ['Cartagena', 'Bolívar', 10.4, -75.51],
  ['Bucaramanga', 'Santander', 7.12, -73.12],
] as const;

const component = (long_name: string, type: string) => ({ long_name, types: [type, 'political'] });

const placeAtPosition: Operation = {
  name: 'geocoding',
  method: 'GET',
  path: '/outside/geocoding/maps/api/geocode/json',
  relayed: false,
  token: 'none',
  headers: {},
  empty: { status: 'ZERO_RESULTS', results: [] },
  handle({ query }) {
    // A missing latlng leaves the longitude at NaN, and the sum below is NaN as soon as either
    // part is.
    const [latitude = NaN, longitude = NaN] = (query.latlng ?? '').split(',').map(Number);
    if (Number.isNaN(latitude + longitude)) return badRequest('latlng is not a position');
    if (query.key !== setting('GOOGLE_MAPS_KEY')) return badRequest('the key is wrong');

    // Measures in plain degrees rather than kilometres, which is enough to rank the towns. On a
    // tie the strict comparison keeps the earlier one.
    const distance = ([, , north, east]: (typeof places)[number]) => Math.hypot(north - latitude, east - longitude);
    const [town, department] = places.reduce((nearest, place) =>
      distance(place) < distance(nearest) ? place : nearest,
    );
    return ok({
      status: 'OK',
      results: [
        {
          address_components: [
            component(town, 'locality'),
            component(department, 'administrative_area_level_1'),
            component('Colombia', 'country'),
          ],
        },
      ],
    });
  },
};

export const geocoding: Operation[] = [placeAtPosition];
