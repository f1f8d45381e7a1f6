import { useSyncExternalStore } from 'react';

import { createEmitter } from './emitter';
import { registerFontFiles } from './fontFiles';

let loading = false;
const { subscribe, emit } = createEmitter();

/** Call this once when the app starts. While the fonts load, text is rendered in the system font. */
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

/**
 * Returns undefined while the fonts load, so that text is measured again when they are ready. Otherwise, it would keep
 * the size that it had in the system font, and could be cut off.
 */
export function useFontFamily(family: string) {
  return useSyncExternalStore(subscribe, () => loading) ? undefined : family;
}
