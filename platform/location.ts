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
import { positionWithoutGoogle } from './positionWithoutGoogle';

export interface Position {
  coords: {
    latitude: number;
    longitude: number;
    accuracy: number | null;
    altitude: number | null;
    altitudeAccuracy: number | null;
    heading: number | null;
    speed: number | null;
  };
  timestamp: number;
  mocked?: boolean;
  provider?: string;
}

/** "never_ask_again": the phone has refused without asking. "disabled": it tells its position to no app. */
export type LocationAnswer = 'granted' | 'denied' | 'never_ask_again' | 'disabled';

async function askForPermission(explain: () => Promise<boolean>): Promise<LocationAnswer> {
  const before = await getForegroundPermissionsAsync();
  if (before.granted) return 'granted';
  const wasRefused = before.status === 'denied' && before.canAskAgain;
  if (wasRefused && !(await explain())) return 'denied';

  const { granted, canAskAgain } = await requestForegroundPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'never_ask_again';
}

/**
 * Whether the app may know where the phone is; asks the member if need be.
 * Android lets the app give its reasons to a member who has refused before; `explain` answers whether to ask again.
 */
export async function askForLocation(explain = async () => true): Promise<LocationAnswer> {
  if (Platform.OS === 'ios' && !(await hasServicesEnabledAsync())) return 'disabled';

  const answer = await askForPermission(explain);
  // Android offers to switch location on; without Google's services it would never answer.
  // A member who declines may still be found in another way.
  if (answer === 'granted' && (await hasGoogleServices())) await enableNetworkProviderAsync().catch(() => {});
  return answer;
}

const accuracy = Platform.OS === 'ios' ? Accuracy.Highest : Accuracy.High;

/** One position, at most ten seconds old. It can take as long as the phone likes. */
export const currentPosition = async (): Promise<Position> =>
  (await positionWithoutGoogle()) ??
  (await getLastKnownPositionAsync({ maxAge: 10_000 })) ??
  (await getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }));
