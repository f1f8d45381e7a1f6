import { useEffect, useState } from 'react';

import { onNetworkState } from '@/platform/network';

/** Whether the device is online. It counts as online until the first report says otherwise. */
export function useIsConnected(): boolean {
  const [isConnected, setConnected] = useState(true);
  useEffect(() => onNetworkState((state) => setConnected(state.isConnected !== false)), []);
  return isConnected;
}
