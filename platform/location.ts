import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';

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

  const { granted, canAskAgain } = await requestForegroundPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'never_ask_again';
}

/** Android offers to switch location on. Fails when the member declines, who may still be found in another way. */
export async function offerLocation(): Promise<void> {
  // Without Google's services it would never answer.
  if (await hasGoogleServices()) await enableNetworkProviderAsync();
}

const accuracy = Platform.OS === 'ios' ? Accuracy.Highest : Accuracy.High;

/** One position, at most ten seconds old. It can take as long as the phone likes. */
export const currentPosition = async (): Promise<Position> =>
  (await positionWithoutGoogle()) ??
  (await getLastKnownPositionAsync({ maxAge: 10_000 })) ??
  (await getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }));
