import { useSyncExternalStore } from 'react';

import { createEmitter } from './emitter';
import { registerFontFiles } from './fontFiles';

let loading = false;
const { subscribe, emit } = createEmitter();

export async function loadFonts() {
  loading = true;
  try {
    await registerFontFiles();
    loading = false;
    emit();
  } catch (error) {
    console.warn('The text fonts did not load; the system font stays.', error);
  }
}

/** Undefined while the fonts load, so that text is measured again afterwards. Otherwise, it could be cut off. */
export function useFontFamily(family: string) {
  return useSyncExternalStore(subscribe, () => loading) ? undefined : family;
}
