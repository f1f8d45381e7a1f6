/*
 * Tests how the app asks for permission, searches for a position and translates it into a place.
 * The native modules, dialogs and geocoding request are replaced, and fake timers make slow or
 * silent phones testable without waiting. Each test chooses a platform, a permission and the
 * behaviour of the search, then checks the callbacks, the return value and the number of dialogs.
 * Since dialogs are limited per session, every test starts with a new session token.
 */
import Geolocation from '@react-native-community/geolocation';
import * as expoLocation from 'expo-location';
import { Platform, TurboModuleRegistry } from 'react-native';

import { constantesLocales } from '@/core/constants';
import { service_method } from '@/core/requests';
import { setValueToAsyncStorage } from '@/core/store';
import { systemAlert } from '@/platform/systemAlert';
import { longToast } from '@/platform/toast';

import { getLocation, getLocationBiometrics, getLocationDetail } from './location';

jest.mock('expo-location', () => ({
  Accuracy: { High: 'high', Balanced: 'balanced' },
  enableNetworkProviderAsync: jest.fn(async () => {}),
  hasServicesEnabledAsync: jest.fn(async () => true),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  // Without a last known position, a position has to come from one of the searches that the tests
  // control.
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(),
}));
jest.mock('@react-native-community/geolocation', () => ({ setRNConfiguration: jest.fn(), getCurrentPosition: jest.fn() }));
// The Android implementation is loaded by its full name, so it runs whatever platform Jest
// resolves modules for.
jest.mock('@/platform/positionWithoutGoogle', () => jest.requireActual('@/platform/positionWithoutGoogle.android'));
jest.mock('@/platform/deviceInfo', () => ({ isEmulator: false }));
jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('@/platform/toast', () => ({ longToast: jest.fn() }));
// Geocoding goes through `service_method`, so its responses can be set without a network.
jest.mock('@/core/requests', () => ({ ...jest.requireActual('@/core/requests'), service_method: jest.fn() }));

const phone = jest.mocked(expoLocation);
const position = { coords: { latitude: 4.6, longitude: -74 } } as expoLocation.LocationObject;

type Permission = expoLocation.LocationPermissionResponse;
const granted = { granted: true } as Permission;
/**
 * The state before the first request, and the default for each test.
 */
const unasked = { granted: false, status: 'undetermined', canAskAgain: true } as Permission;
/**
 * On Android, a first refusal still lets the app ask again. After a permanent one, the system
 * shows no further dialog.
 */
const denied = { granted: false, status: 'denied', canAskAgain: true } as Permission;
const deniedForGood = { ...denied, canAskAgain: false } as Permission;

const found = async () => position;
const fails = async () => {
  throw new Error('no provider');
};
/**
 * Never settles, so only a time limit in the code under test can end such a search.
 */
const isSilent = () => new Promise<never>(() => {});
const isHigh = (options?: expoLocation.LocationOptions) => options?.accuracy === expoLocation.Accuracy.High;
/**
 * The search with high accuracy fails and the other one succeeds, so a single failure must not end
 * everything.
 */
const findsRoughly = (options?: expoLocation.LocationOptions) => (isHigh(options) ? fails() : found());
/**
 * The reverse case: the search without high accuracy fails at once, and the other one needs 8 s.
 * The early failure must not be reported as the outcome.
 */
const findsSlowly = (options?: expoLocation.LocationOptions) =>
  isHigh(options) ? new Promise<typeof position>((resolve) => setTimeout(resolve, 8_000, position)) : fails();

/**
 * Counts on across tests, so no two sessions share a token. A different token is what makes the
 * dialogs available again.
 */
let sessions = 0;
const beginSession = () => setValueToAsyncStorage(constantesLocales.KEY_TGT_TOKEN, `TGT-${(sessions += 1)}`);

beforeEach(async () => {
  jest.useFakeTimers();
  // This clears the recorded calls but not the implementations, so the permission and the provider
  // offer are set again below.
  jest.clearAllMocks();
  await beginSession();
  phone.getForegroundPermissionsAsync.mockResolvedValue(unasked);
  phone.enableNetworkProviderAsync.mockResolvedValue();
});
afterEach(() => {
  jest.useRealTimers();
  // Also restores `Platform.OS` and the native module registry after the tests that replace them.
  jest.restoreAllMocks();
});

/**
 * Answers the next alert by pressing the button with this label. The alert resolves after the
 * button's handler has finished, and a missing button makes the test fail.
 */
const press = (label: string) =>
  jest.mocked(systemAlert).mockImplementationOnce(async (_title, _message, buttons) =>
    buttons!.find(({ text }) => text === label)!.onPress!(),
  );

// The columns are the platform, the case, the answer to the permission request, the behaviour of
// the search, the expected outcome and a part of the expected notice. On Android the notice tells
// a refusal from a permanent one. A search that finds nothing shows no notice.
test.each([
  ['android', 'a position', granted, found, 'position', undefined],
  ['android', 'a position without high accuracy', granted, findsRoughly, 'position', undefined],
  ['android', 'a position only with high accuracy', granted, findsSlowly, 'position', undefined],
  ['android', 'a refusal', denied, found, 'nothing', 'denegado'],
  ['android', 'a permanent refusal', deniedForGood, found, 'nothing', 'revocado'],
  ['android', 'a phone without a location provider', granted, fails, 'nothing', undefined],
  ['android', 'a phone that does not respond', granted, isSilent, 'nothing', undefined],
  ['ios', 'a refusal', deniedForGood, found, 'nothing', 'Permiso de ubicación denegado'],
] as const)('on %s, %s leads to a single callback', async (system, _case, permission, search, outcome, notice) => {
  jest.replaceProperty(Platform, 'OS', system);
  phone.requestForegroundPermissionsAsync.mockResolvedValue(permission);
  phone.getCurrentPositionAsync.mockImplementation(search);
  const onPosition = jest.fn();
  const onNoPosition = jest.fn();

  // The result tells only whether permission was refused. It arrives before the search ends: no
  // time has passed yet, although one case needs 8 s and another never responds.
  expect(await getLocation(onPosition, onNoPosition)).toBe(permission === granted ? undefined : false);
  // Long enough for the slow search of 8 s and for the time limit on a silent phone.
  await jest.advanceTimersByTimeAsync(15_000);
  // Exactly one of the two callbacks has run, and only once.
  expect([onPosition.mock.calls, onNoPosition.mock.calls.length]).toEqual(
    outcome === 'position' ? [[[position]], 0] : [[], 1],
  );
  const notices = [...jest.mocked(longToast).mock.calls, ...jest.mocked(systemAlert).mock.calls];
  expect(notices).toEqual(notice ? [[expect.stringContaining(notice)]] : []);
});

test('location dialogs appear once per session, and a new permission takes effect immediately', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // In the results of `look`, the numbers follow this order: permission requests, toasts, and
  // offers to turn location on. They add up over the whole test.
  const dialogs = [phone.requestForegroundPermissionsAsync, jest.mocked(longToast), phone.enableNetworkProviderAsync];
  const look = async () => {
    const outcome = jest.fn();
    void getLocation(() => outcome('found'), () => outcome('none'));
    // Lets pending promises finish without moving the clock.
    await jest.advanceTimersByTimeAsync(0);
    return [...outcome.mock.calls.flat(), ...dialogs.map(({ mock }) => mock.calls.length)];
  };
  phone.requestForegroundPermissionsAsync.mockResolvedValue(deniedForGood);
  phone.getCurrentPositionAsync.mockImplementation(found);
  // The member declines to turn location on. The later searches must succeed nevertheless.
  phone.enableNetworkProviderAsync.mockRejectedValue(new Error());
  // The second look adds no request and no toast, but still reports that there is no position.
  expect([await look(), await look()]).toEqual(Array(2).fill(['none', 1, 1, 0]));
  // As if the member had granted the permission in the system settings. It has to be read anew,
  // since the earlier refusal in this session no longer holds.
  phone.getForegroundPermissionsAsync.mockResolvedValue(granted);
  expect(await look()).toEqual(['found', 1, 1, 0]);

  await beginSession();
  // The new session allows one offer to turn location on. The permission is already there, so the
  // number of requests stays at 1.
  expect([await look(), await look()]).toEqual(Array(2).fill(['found', 1, 1, 1]));
});

test('on iOS, the alert that location is off appears once per session and does not count as a refusal', async () => {
  phone.requestForegroundPermissionsAsync.mockResolvedValue(deniedForGood);
  const asked = [];
  // Location is off twice, on twice, and off again. The permission is first requested in the third
  // round, so the alert before it has not used up the request of this session. The fourth round
  // does not ask again, and the fifth shows no second alert.
  for (const isOn of [false, false, true, true, false]) {
    phone.hasServicesEnabledAsync.mockResolvedValueOnce(isOn);
    await getLocation(jest.fn());
    asked.push(phone.requestForegroundPermissionsAsync.mock.calls.length);
  }
  expect(asked).toEqual([0, 0, 1, 1, 1]);
  const alerts = jest.mocked(systemAlert).mock.calls.map(([title]) => title);
  // Five rounds lead to two alerts: one that location is off, and one about the refusal.
  expect(alerts).toEqual([expect.stringMatching(/^Activa/), 'Permiso de ubicación denegado']);
});

test("the search for a position does not time out during Android's offer to turn location on", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  phone.getForegroundPermissionsAsync.mockResolvedValue(granted);
  phone.getCurrentPositionAsync.mockImplementation(found);
  // The offer stays open for 20 s, longer than the 15 s in which a silent search is given up
  // above. If the time limit started before the offer, the outcome would be no position.
  phone.enableNetworkProviderAsync.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 20_000)));
  const onPosition = jest.fn();
  const onNoPosition = jest.fn();
  void getLocation(onPosition, onNoPosition);
  await jest.advanceTimersByTimeAsync(20_000);
  expect([onPosition.mock.calls, onNoPosition.mock.calls]).toEqual([[[position]], []]);
});

// Here the position comes from the community geolocation module, which takes callbacks. The tests
// settle its two searches by hand through the recorded arguments.
describe("an Android phone without Google's services", () => {
  const ask = jest.mocked(Geolocation.getCurrentPosition);
  // The arguments of a search are the success callback, the error callback and the options, so
  // index 1 reports the failure.
  const fail = (search: number) => ask.mock.calls[search]![1]!({ message: 'no provider' } as never);

  async function look() {
    jest.replaceProperty(Platform, 'OS', 'android');
    const services = { androidGetPlayServicesStatus: async () => ({ isAvailable: false }) };
    // Whichever native module is looked up, this stub is returned, and it reports that Play
    // Services are unavailable.
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(services as never);
    phone.getForegroundPermissionsAsync.mockResolvedValue(granted);
    // On such a phone, these calls never settle.
    phone.enableNetworkProviderAsync.mockImplementation(isSilent);
    // If the code used this search or waited for the offer above, no outcome would arrive and the
    // tests would fail.
    phone.getCurrentPositionAsync.mockImplementation(isSilent);
    const outcome = jest.fn();
    void getLocation(outcome, () => outcome('none'));
    await jest.advanceTimersByTimeAsync(0);
    // Both searches start together, so index 0 is the one with high accuracy and index 1 the one
    // without.
    expect(ask.mock.calls.map(([, , options]) => options!.enableHighAccuracy)).toEqual([true, false]);
    return outcome;
  }

  test('is found even if one of the two searches fails', async () => {
    const outcome = await look();
    // The failure comes first on purpose: it must not be reported while the other search is
    // running.
    fail(0);
    ask.mock.calls[1]![0](position as never);
    await jest.advanceTimersByTimeAsync(0);
    expect(outcome.mock.calls).toEqual([[position]]);
  });

  test('is not found if both searches fail', async () => {
    const outcome = await look();
    [0, 1].forEach(fail);
    await jest.advanceTimersByTimeAsync(0);
    // Two failures still lead to a single callback.
    expect(outcome.mock.calls).toEqual([['none']]);
  });
});

test('after a refusal on Android, the app explains the reasons and asks again only if the member agrees', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // The permission was refused earlier but can be requested again, which is the case that calls
  // for an explanation first.
  phone.getForegroundPermissionsAsync.mockResolvedValue(denied);
  phone.requestForegroundPermissionsAsync.mockResolvedValue(granted);
  phone.getCurrentPositionAsync.mockImplementation(found);

  press('Cancelar');
  expect(await getLocation(jest.fn())).toBe(false);
  expect(phone.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
  // The explanation appears once per session, so a second answer needs a new one.
  await beginSession();
  press('OK');
  expect(await getLocation(jest.fn())).toBeUndefined();
});

// Android rejects with a message that tells the two refusals apart, whereas iOS resolves to false.
// The `catch` below turns both into one value to compare. The failure callback runs once in either
// case.
test.each([
  ['android', denied, 'denied'],
  ['android', deniedForGood, 'never_ask_again'],
  ['ios', deniedForGood, false],
] as const)('a refused permission is reported when a phone is registered on %s (%#)', async (system, permission, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  phone.requestForegroundPermissionsAsync.mockResolvedValue(permission);
  const onFailure = jest.fn();
  expect(await getLocationBiometrics(undefined, onFailure).catch(({ message }) => message)).toBe(expected);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('on iOS, a registration waits until the alert about the refusal is closed', async () => {
  phone.requestForegroundPermissionsAsync.mockResolvedValue(deniedForGood);
  // The alert takes 5 s to close, and the registration may end only then, not a millisecond
  // earlier.
  jest.mocked(systemAlert).mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 5_000)));
  const onEnd = jest.fn();
  void getLocationBiometrics().then(onEnd);
  await jest.advanceTimersByTimeAsync(4_999);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onEnd).toHaveBeenCalledWith(false);
});

test('a position gets the last country and department of the response, but the first city', async () => {
  // "Chía" and "Cajicá" are localities and "Cota" is a municipality. The first of them in the
  // response becomes the city. The empty result has no components and must be skipped without an
  // error.
  const name = (long_name: string, ...types: string[]) => ({ long_name, types });
  const results = [
    { address_components: [name('Chía', 'locality', 'political'), name('Colombia', 'country')] },
    {},
    { address_components: [name('Cota', 'administrative_area_level_2'), name('Cajicá', 'locality')] },
    { address_components: [name('Cundinamarca', 'administrative_area_level_1')] },
  ];
  jest.mocked(service_method).mockResolvedValueOnce({ status: 200, dataBody: { results } });
  expect(await getLocationDetail(4.86, -74.06)).toEqual({ country: 'Colombia', department: 'Cundinamarca', city: 'Chía' });
  expect(jest.mocked(service_method).mock.lastCall![0]).toMatch(/\/maps\/api\/geocode\/json\?latlng=4\.86,-74\.06&key=./);

  // Without a locality, the second administrative level serves as the city.
  const village = { results: [{ address_components: [name('Cota', 'administrative_area_level_2')] }] };
  jest.mocked(service_method).mockResolvedValueOnce({ status: 200, dataBody: village });
  expect(await getLocationDetail(4.8, -74.1)).toMatchObject({ city: 'Cota' });

  // A response without a status or results gives null for every part instead of an exception.
  jest.mocked(service_method).mockResolvedValueOnce({ dataBody: {} });
  expect(await getLocationDetail(4.86, -74.06)).toEqual({ country: null, department: null, city: null });
});
