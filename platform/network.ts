import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

// By default, on iPhones, NetInfo asks a Google server every minute whether there is internet.
NetInfo.configure({ reachabilityShouldRun: () => false });

const RETRY_DELAY_MS = 1000;

export interface NetworkState {
  /** "wifi", "cellular", "none" and others. */
  type: string;
  /** Null if unknown. */
  isConnected: boolean | null;
  /** Only known on Android, which checks it by itself. Null on other systems. */
  isInternetReachable: boolean | null;
  /** On Wi-Fi, this includes `ipAddress`. */
  details: { isConnectionExpensive: boolean; ipAddress?: string | null } | null;
}

/**
 * On Android, the type is "unknown" before the first check and for unusual networks, and NetInfo then wrongly reports
 * the phone as not connected. In a browser, "unknown" means that it really is offline.
 */
const normalizeState = (state: NetworkState): NetworkState => ({
  ...state,
  isConnected: state.type === 'unknown' && Platform.OS !== 'web' ? null : state.isConnected,
  isInternetReachable: Platform.OS === 'android' ? state.isInternetReachable : null,
});

export const networkState = async (): Promise<NetworkState> => normalizeState(await NetInfo.fetch());

/**
 * Returns true unless the phone is known to be offline. Right after a return from another app, the phone can still
 * report an old state, so "offline" is checked again after a second.
 */
export async function isOnline(): Promise<boolean> {
  if ((await networkState()).isConnected !== false) return true;
  await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
  return normalizeState(await NetInfo.refresh()).isConnected !== false;
}

/** Calls the listener with the current state and with every change. Returns a function that removes the listener. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(normalizeState(state)));
