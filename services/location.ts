/*
 * Gets the phone's position once permission is settled, and separately turns coordinates into a
 * country, department and city. Both position functions ask for access, offer to switch location
 * on and then search under a time limit. `getLocation` reports through callbacks and uses the two
 * session sets to avoid repeated requests and messages, while `getLocationBiometrics` ignores
 * those sets and waits for the result.
 */
import { Platform } from 'react-native';

import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import { currentSession, service_method, withQuery } from '@/core/requests';
import { GlobalData, parameter } from '@/core/store';
import { withTimeout } from '@/core/withTimeout';
import { isEmulator } from '@/platform/deviceInfo';
import { openSettings } from '@/platform/links';
import { askForLocation, currentPosition, type LocationAnswer, offerLocation } from '@/platform/location';
import type { Position } from '@/platform/position';
import { systemAlert } from '@/platform/systemAlert';
import { longToast } from '@/platform/toast';

import { listOf } from './answer';

/**
 * Limits the search alone, since the timer starts after the permission steps.
 */
const TIME_LIMIT_MS = 15_000;

/**
 * Fields are null independently of one another, and all three are null if the status is not 200.
 */
export interface PlaceRecord {
  country: string | null;
  /** The department, or a smaller place if the response names that last. */
  department: string | null;
  city: string | null;
}

/**
 * Postponing and cancelling both resolve to false, so whoever asked cannot tell them apart.
 */
const explain = () =>
  new Promise<boolean>((resolve) =>
    systemAlert(
      '¿Permitir a "Trabenza" acceder a la ubicación de tu dispositivo?',
      'Tu ubicación será utilizada para mejorar los resultados de búsqueda y mostrarte los puntos de atención más cercanos..',
      [
        { text: 'Pregúntame después', onPress: () => resolve(false) },
        { text: 'Cancelar', onPress: () => resolve(false) },
        { text: 'OK', onPress: () => resolve(true) },
      ],
    ),
  );

async function goToSettings() {
  if (!(await openSettings())) void systemAlert('No se puede abrir la configuración');
}

function alertOnIos(answer: LocationAnswer): Promise<void> {
  if (answer !== 'disabled') return systemAlert('Permiso de ubicación denegado');
  return systemAlert('Activa los servicios de localización para permitir que EPS Arvelai determine tu ubicación.', '', [
    { text: 'Ir a Ajustes', onPress: goToSettings },
    { text: 'No utilice la ubicación' },
  ]);
}

/**
 * An answer other than 'denied' reads as "revocado", including 'disabled'.
 */
function toastOnAndroid(answer: LocationAnswer) {
  const what = answer === 'denied' ? 'denegado' : 'revocado';
  longToast(`Permiso de localización ${what} por el usuario. \n Se usará la ciudad del contrato!`);
}

/** A phone may search for its position forever. */
const positionInTime = () => withTimeout(currentPosition(), TIME_LIMIT_MS, new Error('No position was found in time.'));

/** The app does not ask again in these sessions. */
const sessionsWithRefusal = new Set<unknown>();
/** Only on iOS. Once location is on, the app may still ask for permission in these sessions. */
const sessionsWithLocationOff = new Set<unknown>();

/** Doesn't wait for the position. Resolves to false if the app has no access to the phone's location. */
export async function getLocation(
  onPosition: (position: Position) => void,
  onNoPosition: () => void = () => {},
): Promise<false | void> {
  const session = await currentSession();
  // Read before asking, so a refusal given during this call still gets its message at once.
  const mayAsk = !sessionsWithRefusal.has(session);
  // A failed request becomes undefined. It then shows no message and is not remembered, so the
  // next call may ask again.
  const answer = await askForLocation({ mayAsk, explain }).catch(() => undefined);
  if (answer !== 'granted') {
    // On iOS, a first 'disabled' shows the settings alert and a second one stays silent. A later
    // 'denied' still gets its own message, because it is looked up in the other set.
    const told = answer === 'disabled' ? sessionsWithLocationOff : sessionsWithRefusal;
    if (answer && mayAsk && !told.has(session)) (Platform.OS === 'ios' ? alertOnIos : toastOnAndroid)(answer);
    // Must follow the check above, which would otherwise find the session already told and show
    // nothing.
    if (answer) told.add(session);
    onNoPosition();
    return false;
  }
  // A failed offer counts as a refusal for later calls, yet this call still searches for the
  // position.
  if (mayAsk) await offerLocation().catch(() => sessionsWithRefusal.add(session));
  // With both handlers in one `then`, an error thrown inside `onPosition` does not also trigger
  // `onNoPosition`.
  void positionInTime().then(onPosition, () => onNoPosition());
}

function emulatorPosition(): Position {
  // Latitude comes first: "4.5,-74" gives 4.5 and -74.
  const [latitude, longitude] = settings.EMULATOR_POSITION.split(',').map(Number) as [number, number];
  return {
    coords: { latitude, longitude, accuracy: 2000, altitude: 0, altitudeAccuracy: 0, heading: 0, speed: 0 },
    timestamp: 0,
    mocked: false,
    provider: 'fused',
  };
}

/** For registering a phone. If the member refuses, this returns false on iOS, and throws elsewhere. */
export async function getLocationBiometrics(
  onPosition?: (position: Position) => void,
  onFailure?: (answer?: LocationAnswer) => void,
): Promise<Position | false> {
  const answer = await askForLocation();
  if (answer !== 'granted') {
    onFailure?.(answer);
    if (Platform.OS !== 'ios') throw new Error(answer);
    // Wait until the alert is closed. Otherwise, the caller's message would open beneath it.
    await alertOnIos(answer);
    return false;
  }
  await offerLocation().catch(() => {});
  // Reached only with permission, and returns before 'CurrentPosition' is stored.
  if (isEmulator) {
    const position = emulatorPosition();
    onPosition?.(position);
    return position;
  }
  // Calling `onFailure` without an answer distinguishes a failed search from a refused permission.
  const position = await positionInTime().catch((error) => {
    onFailure?.();
    throw error;
  });
  // Stored before the callback, so `onPosition` can already read it.
  GlobalData.setItem('CurrentPosition', position);
  onPosition?.(position);
  return position;
}

interface AddressComponent {
  types?: string[];
  long_name: string;
}

/** Never throws. */
export async function getLocationDetail(latitude: number, longitude: number): Promise<PlaceRecord> {
  const url = withQuery(`${settings.GEOCODING_URL}/maps/api/geocode/json`, {
    latlng: `${latitude},${longitude}`,
    key: parameter('GOOGLE_MAPS_API_KEY'),
  });
  const { status, dataBody } = await service_method(url, constantesLocales.GET_METHOD, {}, null, '45000', false, false);

  const results = listOf<{ address_components?: AddressComponent[] }>(dataBody.results);
  const components = status === 200 ? results.flatMap((result) => listOf(result.address_components)) : [];
  // The order of the components decides, not that of `wanted`. For locality A,
  // administrative_area_level_1 B and country C, the department is B and the city A.
  const lastOf = (...wanted: string[]) =>
    components.findLast(({ types }) => types?.some((type) => wanted.includes(type)))?.long_name ?? null;
  // Gives undefined rather than null, and the city then falls back to the next type.
  const firstOf = (wanted: string) => components.find(({ types }) => types?.includes(wanted))?.long_name;
  return {
    country: lastOf('country'),
    department: lastOf('locality', 'administrative_area_level_1', 'administrative_area_level_2'),
    city: firstOf('locality') ?? firstOf('administrative_area_level_2') ?? null,
  };
}
