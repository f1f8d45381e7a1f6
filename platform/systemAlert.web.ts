import type { AlertButton } from 'react-native';

import { ask } from './standInDialog.web';

export async function systemAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'Aceptar' }]) {
  const answer = await ask({
    name: 'alert',
    title,
    text: message,
    answers: buttons.map(({ text = '' }) => [text, text] as const).toReversed(),
    dismissed: '',
  });
  // The label serves as the key, so of two buttons with the same label, the earlier one in the
  // list would run.
  buttons.find(({ text }) => text === answer)?.onPress?.();
}
