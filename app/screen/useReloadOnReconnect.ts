import { useEffect, useEffectEvent } from 'react';

import { onNetworkState } from '@/platform/network';

/** Loads what `isMissing` for want of a network as soon as there is one again. */
export function useReloadOnReconnect(isMissing: boolean, load: () => void): void {
  const start = useEffectEvent(load);

  useEffect(() => {
    if (!isMissing) return;
    let wasOffline = false;
    return onNetworkState(({ isConnected }) => {
      if (isConnected && wasOffline) start();
      // Null says that it is being found out.
      if (isConnected !== null) wasOffline = !isConnected;
    });
  }, [isMissing]);
}
