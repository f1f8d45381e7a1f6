import { type ReactNode, useEffect, useState } from 'react';

import { ActivityArea } from '@/platform/ActivityArea';
import { onAppState } from '@/platform/appState';

import { watchIdleTime } from './idleTime';

interface IdleTimerProps {
  /** Milliseconds. */
  limit: number;
  onAction: (active: boolean) => void;
  children: ReactNode;
}

/** Watches how long nobody has used what is inside. Its properties count as they are at first. */
export function IdleTimer({ limit, onAction, children }: IdleTimerProps) {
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
