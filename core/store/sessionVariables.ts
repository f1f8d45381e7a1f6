import { constantesLocales } from '../constants';
import { keyValueStore } from './keyValueStore';
import { removeValue } from './storeOperations';
import { decode_utf8 } from './utf8';

export async function obtenerVariableSesion(key: string): Promise<string | null> {
  if (!key) return null;
  try {
    return await keyValueStore.get(key);
  } catch (error) {
    console.warn('obtenerVariableSesion:', key, (error as Error).name);
    return null;
  }
}

/** Doesn't wait until the value is stored, but later reads already return it. */
export function guardarVariableSesion(key: string, value: string | number | null | undefined): void {
  if (!key || !value) return;
  keyValueStore
    .set(key, decode_utf8(String(value)))
    .catch((error: Error) => console.warn('guardarVariableSesion:', key, error.name));
}

export const eliminarVariableSesion = (key: string): Promise<void> => keyValueStore.remove(key);

let sessionEnded: (isActive: boolean) => void = () => {};

export function onSessionEnd(fn: (isActive: boolean) => void): void {
  sessionEnded = fn;
}

export async function deleteTokenAndExitApp(): Promise<void> {
  const removal = removeValue(constantesLocales.KEY_SESSION_ACTIVE);
  // Called before the removal finishes. Otherwise, the current screen could open an error message just before it is
  // closed, which freezes iPhones.
  sessionEnded(false);
  await removal;
}
