import { Keyboard } from 'react-native';

import { createEmitter } from './emitter';

const { subscribe, emit } = createEmitter();

/** Outside pages use this to close the keyboard themselves, because React Native doesn't know their fields. */
export const onKeyboardDismissal = subscribe;

export function dismissKeyboard(): void {
  Keyboard.dismiss();
  emit();
}
