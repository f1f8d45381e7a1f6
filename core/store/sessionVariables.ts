import { constantesLocales } from '../constants';
import { keyValueStore } from './keyValueStore';
import { removeValue } from './storeOperations';
import { decode_utf8 } from './utf8';

/** The text as stored, also an empty one; null when there is none or the store fails. */
export async function obtenerVariableSesion(key: string): Promise<string | null> {
  if (!key) return null;
  try {
    return await keyValueStore.get(key);
  } catch (error) {
    console.warn('obtenerVariableSesion:', key, (error as Error).name);
    return null;
  }
}

/** Does nothing without a value. The write is started and not awaited; a read that follows finds it done. */
export function guardarVariableSesion(key: string, value: string | number | null | undefined): void {
  if (!key || !value) return;
  keyValueStore
    .set(key, decode_utf8(String(value)))
    .catch((error: Error) => console.warn('guardarVariableSesion:', key, error.name));
}

export const eliminarVariableSesion = (key: string): Promise<void> => keyValueStore.remove(key);

let sessionEnded: (isActive: boolean) => void = () => {};

/** The shell registers what happens to the route in front when a session ends. */
export function onSessionEnd(fn: (isActive: boolean) => void): void {
  sessionEnded = fn;
}

export async function deleteTokenAndExitApp(): Promise<void> {
  const removal = removeValue(constantesLocales.KEY_SESSION_ACTIVE);
  // Not later: the screen in front would begin to show why its request has failed, and be taken away meanwhile.
  sessionEnded(false);
  await removal;
}
