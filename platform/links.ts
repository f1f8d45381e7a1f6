import { Linking } from 'react-native';

import { mayBeOpened } from './addressSchemes';

/** Opens an address in the app that the phone has for it. Answers false when there is none. */
export async function openAddress(address: string): Promise<boolean> {
  if (!mayBeOpened(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

/** Opens the app's page in the system's settings. Answers false when there is none. */
export const openSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
