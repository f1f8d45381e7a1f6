/*
 * Tells a component whether the phone is online, counting an unknown state as online.
 */
import { useEffect, useState } from 'react';

import { onNetworkState } from '@/platform/network';

export function useIsConnected(): boolean {
  const [isConnected, setConnected] = useState(true);
  useEffect(() => onNetworkState((state) => setConnected(state.isConnected !== false)), []);
  return isConnected;
}
