import { Keyboard } from 'react-native';

import { createEmitter } from './emitter';

const { subscribe, emit } = createEmitter();

/** `WebPage` uses this to close the keyboard in external pages, because React Native doesn't know their fields. */
export const onKeyboardDismissal = subscribe;

export function dismissKeyboard(): void {
  Keyboard.dismiss();
  emit();
}
