import { Alert, type AlertButton } from 'react-native';

import { waitUntilActive } from './appState';

/** Takes up to three buttons. The one that confirms should be the last. */
export async function systemAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  // Android never shows an alert that is opened while another app is in front.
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
