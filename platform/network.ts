import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

export interface NetworkState {
  /** "wifi", "cellular", "none" and others. */
  type: string;
  /** Null until it has been found out. */
  isConnected: boolean | null;
  /** Null until it has been found out. */
  isInternetReachable: boolean | null;
  /** On Wi-Fi, `ipAddress` among others. */
  details: { isConnectionExpensive: boolean; ipAddress?: string | null } | null;
}

/**
 * Until Android has looked, and on a kind of network that it has no name for, the package calls the phone offline.
 * In a browser it says "unknown" of one that is.
 */
const asKnown = (state: NetworkState): NetworkState =>
  state.type === 'unknown' && Platform.OS !== 'web' ? { ...state, isConnected: null } : state;

export const networkState = async (): Promise<NetworkState> => asKnown(await NetInfo.fetch());

/** Counts as online until it is known to be offline. */
export const isOnline = async (): Promise<boolean> => (await networkState()).isConnected !== false;

/** Calls the listener with the present state and with every change. Answers the function that ends it. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(asKnown(state)));
