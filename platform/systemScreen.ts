import { useSyncExternalStore } from 'react';

import { createEmitter } from './emitter';

let isOpen = false;
/** Counts the pickers and documents that have opened. */
let openings = 0;
const { subscribe, announce } = createEmitter();

/** To be told when a picker or a document opens over the app, and when it has gone. */
export function setSystemScreenOpen(isThere: boolean): void {
  isOpen = isThere;
  if (isThere) openings += 1;
  announce();
}

/** Whether one is open. An iPhone would show a window of the app over it. */
export const useSystemScreen = (): boolean => useSyncExternalStore(subscribe, () => isOpen);

const untilClosed = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = subscribe(() => {
      if (isOpen) return;
      unsubscribe();
      resolve();
    });
  });

/**
 * Returns the picker's result. A photo can arrive long after the gallery has closed. If another picker or a document is
 * open by then, the result waits until that has closed, so that no message opens over it.
 */
export function trackSystemScreen<Answer>(picker: Promise<Answer>): Promise<Answer> {
  setSystemScreenOpen(true);
  const opening = openings;
  return picker.finally(() => {
    if (opening === openings) setSystemScreenOpen(false);
    else if (isOpen) return untilClosed();
  });
}
