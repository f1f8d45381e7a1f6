import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

// On iPhones, the package would ask a Google server every minute whether there is internet.
NetInfo.configure({ reachabilityShouldRun: () => false });

const RETRY_DELAY_MS = 1000;

export interface NetworkState {
  /** "wifi", "cellular", "none" and others. */
  type: string;
  /** Null until it has been found out. */
  isConnected: boolean | null;
  /** Null except on Android, which finds it out by itself. */
  isInternetReachable: boolean | null;
  /** On Wi-Fi, `ipAddress` among others. */
  details: { isConnectionExpensive: boolean; ipAddress?: string | null } | null;
}

/**
 * Until Android has looked, and on a kind of network that it has no name for, the package calls the phone offline.
 * In a browser it says "unknown" of one that is.
 */
const asKnown = (state: NetworkState): NetworkState => ({
  ...state,
  isConnected: state.type === 'unknown' && Platform.OS !== 'web' ? null : state.isConnected,
  isInternetReachable: Platform.OS === 'android' ? state.isInternetReachable : null,
});

export const networkState = async (): Promise<NetworkState> => asKnown(await NetInfo.fetch());

/**
 * Counts as online until it is known to be offline. Right after a return from another app, the phone can still report
 * an old state, so "offline" is checked again after a second.
 */
export async function isOnline(): Promise<boolean> {
  if ((await networkState()).isConnected !== false) return true;
  await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
  return asKnown(await NetInfo.refresh()).isConnected !== false;
}

/** Calls the listener with the present state and with every change. Answers the function that ends it. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(asKnown(state)));
