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
  /** Null except on Android, which checks it by itself. */
  isInternetReachable: boolean | null;
  details: { isConnectionExpensive: boolean; ipAddress?: string | null } | null;
}

// On Android, NetInfo wrongly reports "unknown" connections as offline: before the first check, and for unusual
// networks. In a browser, "unknown" really means offline.
const normalizeState = (state: NetworkState): NetworkState => ({
  ...state,
  isConnected: state.type === 'unknown' && Platform.OS !== 'web' ? null : state.isConnected,
  isInternetReachable: Platform.OS === 'android' ? state.isInternetReachable : null,
});

export const networkState = async (): Promise<NetworkState> => normalizeState(await NetInfo.fetch());

/** Right after a return from another app, the state can be outdated, so "offline" is checked again. */
export async function isOnline(): Promise<boolean> {
  if ((await networkState()).isConnected !== false) return true;
  await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
  return normalizeState(await NetInfo.refresh()).isConnected !== false;
}

/** Also calls the listener with the current state. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(normalizeState(state)));
