import { Alert, type AlertButton } from 'react-native';

import { waitUntilActive } from './appState';

/**
 * Shows a dialog of the system's own, and ends once it has been answered. Without buttons it has one, which only
 * closes it. There are three at the most, and the last one is where people look for consent.
 */
export async function systemAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  // Android never shows one that is to open behind another app.
  await waitUntilActive();
  return new Promise<void>((resolve) => {
    const answers = buttons.map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => {
        onPress?.();
        resolve();
      },
    }));
    Alert.alert(title, message, answers);
  });
}
