import { useSyncExternalStore } from 'react';

import { createChanges } from './changes';

let isOpen = false;
const { subscribe, announce } = createChanges();

/** To be told when a picker or a document opens over the app, and when it has gone. */
export function tellSystemScreen(isThere: boolean): void {
  isOpen = isThere;
  announce();
}

/** Whether one is open. An iPhone would show a window of the app over it. */
export const useSystemScreen = (): boolean => useSyncExternalStore(subscribe, () => isOpen);

export function whileOpen<Answer>(picker: Promise<Answer>): Promise<Answer> {
  tellSystemScreen(true);
  return picker.finally(() => tellSystemScreen(false));
}
