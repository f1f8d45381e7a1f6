/*
 * Calls `load` when the connection returns after it was seen to be lost, as long as `isMissing` is
 * true.
 */
import { useEffect, useEffectEvent } from 'react';

import { onNetworkState } from '@/platform/network';

export function useReloadOnReconnect(isMissing: boolean, load: () => void): void {
  const start = useEffectEvent(load);

  useEffect(() => {
    if (!isMissing) return;
    // So a first event with a connection loads nothing.
    let wasOffline = false;
    return onNetworkState(({ isConnected }) => {
      if (isConnected && wasOffline) start();
      // Null means that the state is not known yet.
      if (isConnected !== null) wasOffline = !isConnected;
    });
  }, [isMissing]);
}
