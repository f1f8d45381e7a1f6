/*
 * Checks both map screens with the native map, the web view, location, directions and link opening
 * mocked. Location is mocked through its two callbacks, so a test decides whether the position is
 * found, refused or still pending. The assertions read the props that reach `MapView` or the URL
 * that reaches `openUrl`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import type { MapDestination } from '@/app/map';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { openUrl } from '@/platform/links';
import { MapView } from '@/platform/map';
import { fetchDirections } from '@/services/directions';
import { getLocation } from '@/services/location';

import { Map } from './Map';
import { MapHMS } from './MapHMS';

// The mocked view is a plain element name, so its props can be read without a native map.
jest.mock('@/platform/map', () => ({ MapView: 'MapView' }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/links', () => ({ openUrl: jest.fn() }));
jest.mock('@/services/directions', () => ({ fetchDirections: jest.fn() }));
jest.mock('@/services/location', () => ({ getLocation: jest.fn() }));

const way = jest.mocked(fetchDirections);
const look = jest.mocked(getLocation);

const member = { latitude: 4.65, longitude: -74.06 };
const place = { latitude: 4.7, longitude: -74.05 };
/**
 * The longitude lacks its minus sign and the latitude is text. `placeOf` has to turn them into 4.7
 * and -74.05, which is `place`.
 */
const destination = { nombre: 'Centro (Norte)', latitude: '4.70', longitude: 74.05 };

const isFound = () => look.mockImplementation(async (onPosition) => onPosition({ coords: member } as never));
const isRefused = () => look.mockImplementation(async (_, onNoPosition) => onNoPosition!());

/**
 * Undefined when no map is rendered, which one test relies on.
 */
const map = () => screen.UNSAFE_queryByType(MapView as never)?.props;
const markers = () => map()?.markers.map((marker: { place: object }) => marker.place);

async function open(to: MapDestination) {
  renderScreen('Map', Map, { params: { destination: to } });
  await advanceTimers(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  // This clears the recorded calls but keeps implementations, so the default position and the
  // missing route are set again below.
  jest.clearAllMocks();
  isFound();
  way.mockResolvedValue(undefined);
});
afterEach(() => jest.restoreAllMocks);

test('the map shows the whole route, or both ends if there is no route', async () => {
  await open(destination);
  expect(markers()).toEqual([member, place]);
  expect(map()).toMatchObject({ center: place, fitToPoints: [member, place] });
  screen.unmount();

  // The middle point lies further west than both ends, so a view fitted to the ends alone would
  // cut the route off.
  const line = [member, { latitude: 4.68, longitude: -74.1 }, place];
  way.mockResolvedValue(line);
  await open(destination);
  expect(map()).toMatchObject({ line, fitToPoints: line });
});

test.each([
  ['android', 0.001],
  ['ios', 0.003],
] as const)('on %s, the map zooms in on the place if the position of the member is unknown', async (system, latitudeDelta) => {
  jest.replaceProperty(Platform, 'OS', system);
  isRefused();
  await open(destination);
  expect(markers()).toEqual([place]);
  expect(map()).toMatchObject({ center: place, latitudeDelta });
  // Without a starting point there is nothing to ask a route for.
  expect(fetchDirections).not.toHaveBeenCalled();
});

test('a place without a position is not on the map, but directions still search for its name', async () => {
  // A latitude of 0 counts as unknown, so the map falls back to the member.
  await open({ ...destination, latitude: '0' });
  expect(markers()).toEqual([member]);
  screen.unmount();

  isRefused();
  // With neither a place nor a member there is no centre and so no map, but the button remains.
  await open({ nombre: 'Centro' });
  expect(map()).toBeUndefined();
  await press('Cómo llegar');
  expect(openUrl).toHaveBeenCalledWith('maps:0,0?q=Centro');
});

/**
 * Zero coordinates force the search by name and address, and `&` and `#` would break the query if
 * they weren't escaped.
 */
const unknown = { nombre: 'Centro & Cía', direccion: 'CALLE 53 # 13', latitude: 0, longitude: 0 };

// iOS puts the name before the position and Android puts it after in brackets. A longitude of
// -74.050 keeps its single minus sign. The comma in 4,6405 makes the number invalid, so that row
// searches by text.
test.each([
  ['ios', 'Map', destination, 'maps:0,0?q=Centro (Norte)@4.7,-74.05'],
  ['android', 'Map', destination, 'geo:0,0?q=4.7,-74.05(Centro (Norte))'],
  ['android', 'Map', { ...destination, nombre: '50% & #1?', longitude: '-74.050' }, 'geo:0,0?q=4.7,-74.05(50%25 %26 %231%3F)'],
  ['android', 'Map', unknown, 'geo:0,0?q=Centro %26 Cía, CALLE 53 %23 13'],
  ['android', 'MapHMS', destination, 'geo:0,0?q=4.7,-74.05'],
  ['android', 'Map', { ...unknown, latitude: '4,6405', longitude: '74,05' }, 'geo:0,0?q=Centro %26 Cía, CALLE 53 %23 13'],
  ['android', 'MapHMS', unknown, 'geo:0,0?q=Centro %26 Cía, CALLE 53 %23 13'],
] as const)('on %s, the directions button of "%s" opens the right URL (%#)', async (system, name, to, address) => {
  jest.replaceProperty(Platform, 'OS', system);
  const params = { destination: to };
  if (name === 'Map') renderScreen(name, Map, { params });
  else renderScreen(name, MapHMS, { params });
  await advanceTimers(0);
  fireEvent.press(screen.getByRole('button', { name: 'Cómo llegar' }));
  expect(openUrl).toHaveBeenCalledWith(address);
});

test('while the phone looks for its position, the place is shown and the member can go back', async () => {
  // Neither callback is called, as while the phone is still searching.
  look.mockImplementation(async () => {});
  await open(destination);
  expect(markers()).toEqual([place]);
  screen.unmount();

  // There is no place this time, so the indicator shows. Ayuda lies beneath, so going back must
  // lead there and not to `backScreen`.
  renderScreen('Map', Map, { params: { destination: unknown, backScreen: 'RedAtencion' }, beneath: ['Ayuda'] });
  await advanceTimers(0);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  pressBack();
  // Going back waits 500 ms on iOS.
  await advanceTimers(500);
  expect(routeInFront().name).toBe('Ayuda');
});
