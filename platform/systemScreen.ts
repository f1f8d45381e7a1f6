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

/** Modals have to wait while this is true. On iOS, they would cover the picker or the document. */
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
 * A photo can arrive long after the gallery has closed. If another picker or a document is open by then, the result
 * waits until that one closes. Otherwise, a message about the photo could cover it.
 */
export function trackSystemScreen<Answer>(picker: Promise<Answer>): Promise<Answer> {
  setSystemScreenOpen(true);
  const ownCount = openCount;
  return picker.finally(() => {
    if (ownCount === openCount) setSystemScreenOpen(false);
    else if (isOpen) return waitUntilClosed();
  });
}
