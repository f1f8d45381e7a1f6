import { Linking, Platform } from 'react-native';

import { encodeUrl } from './encodeUrl';
import { isAllowedUrl } from './urlSchemes';

/** Opens an address in the app that the phone has for it. Answers false when there is none. */
export async function openUrl(address: string): Promise<boolean> {
  if (!isAllowedUrl(address)) return false;
  try {
    // iOS would take an address with a blank in it for a file.
    await Linking.openURL(Platform.OS === 'ios' ? encodeUrl(address) : address);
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
