import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';

import { onAppState } from './appState';
import { hasGoogleServices } from './googleServices';
import type { Position } from './position';
import { positionWithoutGoogle } from './positionWithoutGoogle';

/** "never_ask_again": the system no longer asks the member. "disabled": location services are off for all apps. */
export type LocationAnswer = 'granted' | 'denied' | 'never_ask_again' | 'disabled';

interface AskOptions {
  mayAsk?: boolean;
  /** Called on Android if the member has refused before. Returns whether to ask again. */
  explain?: () => Promise<boolean>;
}

// If an iPhone is locked during the dialog, iOS never resolves the request, so the app asks again when it returns to
// the foreground. If requests share a dialog, iOS may only resolve the last one, so any of them can provide the result.
function requestPermission(): Promise<LocationPermissionResponse> {
  if (Platform.OS !== 'ios') return requestForegroundPermissionsAsync();
  let stopListening = () => {};
  return new Promise<LocationPermissionResponse>((resolve, reject) => {
    const ask = () => void requestForegroundPermissionsAsync().then(resolve, reject);
    stopListening = onAppState((isInFront) => isInFront && ask());
    ask();
  }).finally(stopListening);
}

export async function askForLocation({
  mayAsk = true,
  explain = async () => true,
}: AskOptions = {}): Promise<LocationAnswer> {
  if (Platform.OS === 'ios' && !(await hasServicesEnabledAsync())) return 'disabled';

  const before = await getForegroundPermissionsAsync();
  if (before.granted) return 'granted';
  if (!mayAsk) return 'denied';
  const wasRefused = before.status === 'denied' && before.canAskAgain;
  if (wasRefused && !(await explain())) return 'denied';

  const { granted, canAskAgain } = await requestPermission();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'never_ask_again';
}

/** Lets Android offer to turn on location. Throws if the member declines, but the app may still get a position. */
export async function offerLocation(): Promise<void> {
  // Without Google services, this never resolves.
  if (await hasGoogleServices()) await enableNetworkProviderAsync();
}

const ROUGH_SEARCH_AFTER_MS = 5_000;

const search = (accuracy: Accuracy) => getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false });

function findPhone(): Promise<Position> {
  if (Platform.OS === 'ios') return search(Accuracy.Highest);
  const precise = search(Accuracy.High);
  const timeout = new Promise<undefined>((resolve) => setTimeout(resolve, ROUGH_SEARCH_AFTER_MS));
  // Indoors, some phones never answer a request for high accuracy.
  const rough = Promise.race([precise, timeout])
    .catch(() => undefined)
    .then((position) => position ?? search(Accuracy.Balanced));
  // If one search fails, the other one can still find the phone.
  return Promise.race([precise.catch(() => rough), rough.catch(() => precise)]);
}

export const currentPosition = async (): Promise<Position> =>
  (await positionWithoutGoogle()) ?? (await getLastKnownPositionAsync({ maxAge: 10_000 })) ?? (await findPhone());
