import { Keyboard } from 'react-native';

import { createEmitter } from './emitter';

const { subscribe, announce } = createEmitter();

/** For an outside page, whose fields React Native does not know. */
export const onKeyboardDismissal = subscribe;

export function dismissKeyboard(): void {
  Keyboard.dismiss();
  announce();
}
