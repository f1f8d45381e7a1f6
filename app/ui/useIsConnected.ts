import { useEffect, useState } from 'react';

import { onNetworkState } from '@/platform/network';

/** Whether the phone is online. True until the first report. */
export function useIsConnected(): boolean {
  const [isConnected, setConnected] = useState(true);
  useEffect(() => onNetworkState((state) => setConnected(state.isConnected !== false)), []);
  return isConnected;
}
