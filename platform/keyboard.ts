import { Keyboard } from 'react-native';

import { createChanges } from './changes';

const { subscribe, announce } = createChanges();

/** For an outside page, whose fields React Native does not know. */
export const onKeyboardDismissal = subscribe;

export function dismissKeyboard(): void {
  Keyboard.dismiss();
  announce();
}
