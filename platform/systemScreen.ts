import { useSyncExternalStore } from 'react';

import { createEmitter } from './emitter';

let isOpen = false;
let openCount = 0;
const { subscribe, emit } = createEmitter();

/** Call this when a picker or a document opens over the app, and when it closes. */
export function setSystemScreenOpen(isNowOpen: boolean): void {
  isOpen = isNowOpen;
  if (isNowOpen) openCount += 1;
  emit();
}

/** Whether a picker or a document is open over the app. Modals have to wait, because on iOS they would cover it. */
export const useIsSystemScreenOpen = (): boolean => useSyncExternalStore(subscribe, () => isOpen);

const waitUntilClosed = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = subscribe(() => {
      if (isOpen) return;
      unsubscribe();
      resolve();
    });
  });

/**
 * Returns the picker's result. A photo can arrive long after the gallery has closed. If another picker or a document is
 * open by then, the result is held back until that one closes. Otherwise, a message about the photo could cover it.
 */
export function trackSystemScreen<Answer>(picker: Promise<Answer>): Promise<Answer> {
  setSystemScreenOpen(true);
  const ownCount = openCount;
  return picker.finally(() => {
    if (ownCount === openCount) setSystemScreenOpen(false);
    else if (isOpen) return waitUntilClosed();
  });
}
