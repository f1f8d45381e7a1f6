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

/** "never_ask_again": the phone has refused without asking. "disabled": it tells its position to no app. */
export type LocationAnswer = 'granted' | 'denied' | 'never_ask_again' | 'disabled';

interface Asking {
  /** False: the member is left in peace, and only what she has allowed already counts. */
  mayAsk?: boolean;
  /** Android lets the app give its reasons to a member who has refused before. Answers whether to ask again. */
  explain?: () => Promise<boolean>;
}

/**
 * An iPhone that is locked while it asks removes the question and never answers, so the app asks again on return.
 * Several requests at once show one question, and sometimes only the last of them is answered.
 */
function requestPermission(): Promise<LocationPermissionResponse> {
  if (Platform.OS !== 'ios') return requestForegroundPermissionsAsync();
  let stopListening = () => {};
  return new Promise<LocationPermissionResponse>((resolve, reject) => {
    const ask = () => void requestForegroundPermissionsAsync().then(resolve, reject);
    stopListening = onAppState((isInFront) => isInFront && ask());
    ask();
  }).finally(stopListening);
}

/** Whether the app may know where the phone is; asks the member if need be. */
export async function askForLocation({
  mayAsk = true,
  explain = async () => true,
}: Asking = {}): Promise<LocationAnswer> {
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

/** Android offers to switch location on. Fails when the member declines, who may still be found in another way. */
export async function offerLocation(): Promise<void> {
  // Without Google's services it would never answer.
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

/** One position, at most ten seconds old. It can take as long as the phone likes. */
export const currentPosition = async (): Promise<Position> =>
  (await positionWithoutGoogle()) ?? (await getLastKnownPositionAsync({ maxAge: 10_000 })) ?? (await findPhone());
