import NetInfo from '@react-native-community/netinfo';

export interface NetworkState {
  /** "wifi", "cellular", "none" and others. */
  type: string;
  isConnected: boolean | null;
  /** Null until it has been found out. */
  isInternetReachable: boolean | null;
  /** On Wi-Fi, `ipAddress` among others. */
  details: { isConnectionExpensive: boolean; ipAddress?: string | null } | null;
}

export const networkState = (): Promise<NetworkState> => NetInfo.fetch();

/** Calls the listener with the present state and with every change. Answers the function that ends it. */
export const onNetworkState = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(listener);
