import { Linking, Platform } from 'react-native';

import { encodeUrl } from './encodeUrl';
import { isAllowedUrl } from './urlSchemes';

export async function openUrl(url: string): Promise<boolean> {
  if (!isAllowedUrl(url)) return false;
  try {
    // iOS treats a URL with a space as a file path.
    await Linking.openURL(Platform.OS === 'ios' ? encodeUrl(url) : url);
    return true;
  } catch {
    return false;
  }
}

export const openSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
