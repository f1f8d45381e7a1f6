/*
 * Keeps texts by key, and passes each call straight to AsyncStorage. The Android store takes its
 * type from this object, so a signature changed here has to change there too.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/** Operations take effect in the order of their calls. */
export const keyValueStore = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  keys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  getMany: (keys: readonly string[]): Promise<readonly [string, string | null][]> => AsyncStorage.multiGet(keys),
  removeMany: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove(keys),
};
