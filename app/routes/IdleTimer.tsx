/*
 * Reports activity within its children to an idle watcher, which also checks the time whenever the
 * app's state changes.
 */
import { type ReactNode, useEffect, useState } from 'react';

import { ActivityArea } from '@/platform/ActivityArea';
import { onAppState } from '@/platform/appState';

import { watchIdleTime } from './idleTime';

interface IdleTimerProps {
  /** In milliseconds. */
  limit: number;
  onAction: (active: boolean) => void;
  children: ReactNode;
}

/** Later changes to `limit` and `onAction` have no effect. */
export function IdleTimer({ limit, onAction, children }: IdleTimerProps) {
  // The initializer runs once per mount. Without it, each render would start another watcher.
  const [idleTime] = useState(() => watchIdleTime(limit, onAction));

  useEffect(() => {
    const stopListening = onAppState(idleTime.check);
    return () => {
      stopListening();
      idleTime.stop();
    };
  }, [idleTime]);

  return <ActivityArea onActivity={idleTime.noteActivity}>{children}</ActivityArea>;
}
