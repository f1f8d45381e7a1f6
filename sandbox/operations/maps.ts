/*
 * Stands in for two map services: route directions between two positions, and a script library
 * that a web page loads. The route is computed from its end points alone, and each handler checks
 * its own key before it answers.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { encode } from '@googlemaps/polyline-codec';

import { badRequest, ok, type Operation } from '../operation';
import { setting } from '../settings';

const position = (text = '') => text.split(',').map(Number) as [number, number];

/** Creates a route like a staircase with four steps. */
function streets([north, east]: [number, number], [toNorth, toEast]: [number, number]) {
  // Moves north and east by separate fractions of the way, which is what makes the corners.
  const at = (part: number, corner: number): [number, number] => [
    north + (toNorth - north) * part,
    east + (toEast - east) * corner,
  ];
  // Each part adds the start of a step and its corner to the north. From [0, 0] to [4, 4] this
  // gives [0, 0], [1, 0], [1, 1], [2, 1] and so on to [4, 3], and the appended destination closes
  // the last step.
  return [0, 0.25, 0.5, 0.75].flatMap((part) => [at(part, part), at(part + 0.25, part)]).concat([[toNorth, toEast]]);
}

const directions: Operation = {
  name: 'directions',
  method: 'GET',
  path: '/outside/geocoding/maps/api/directions/json',
  relayed: false,
  token: 'none',
  headers: {},
  empty: { status: 'ZERO_RESULTS', routes: [] },
  handle({ query }) {
    const [from, to] = [position(query.origin), position(query.destination)];
    if ([...from, ...to].some(Number.isNaN)) return badRequest('origin or destination is not a position');
    if (query.key !== setting('GOOGLE_MAPS_KEY')) return badRequest('the key is wrong');
    return ok({ status: 'OK', routes: [{ overview_polyline: { points: encode(streets(from, to)) } }] });
  },
};

/**
 * Read once when the module loads, so a missing file fails at startup and not on the first
 * request.
 */
const library = readFileSync(join(__dirname, '../mapLibrary.js'), 'utf8');

/** For phones without Google's services. */
const mapLibrary: Operation = {
  name: 'mapLibrary',
  method: 'GET',
  path: '/outside/huawei-maps.js',
  relayed: false,
  token: 'none',
  headers: {},
  handle({ query: { key, callback = '' } }) {
    if (key !== setting('HUAWEI_MAPS_KEY')) return badRequest('the key is wrong');
    // The name is pasted into the script and runs as code, so only word characters may pass. The
    // empty default fails here too.
    if (!/^\w+$/.test(callback)) return badRequest('callback is not a function name');
    return { status: 200, body: `${library}${callback}();\n`, type: 'text/javascript' };
  },
};

export const maps: Operation[] = [directions, mapLibrary];
