import { useSyncExternalStore } from 'react';

import { createEmitter } from './emitter';
import { registerFontFiles } from './fontFiles';

let loading = false;
const { subscribe, announce } = createEmitter();

/** Called once at start. While the fonts load, texts are drawn in the system's font. */
export async function loadFonts() {
  loading = true;
  try {
    await registerFontFiles();
    loading = false;
    announce();
  } catch (error) {
    console.warn('The text fonts did not load; the system font stays.', error);
  }
}

/**
 * The family to draw with. A text measured before its font was there would keep that size, and be cut off, if it
 * asked for the same family before and after.
 */
export function useFontFamily(family: string) {
  return useSyncExternalStore(subscribe, () => loading) ? undefined : family;
}
