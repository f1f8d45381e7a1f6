import { Platform } from 'react-native';

import { clearAllAsyncStorage, getAllKeys, isPhoneKey, removeValue, sessionKeys } from '@/core/store';
import { removeDownloads } from '@/platform/downloads';

interface Navigation {
  replace(route: 'Login'): void;
}

/** Unlike `handleLogOut`, this also removes the phone's own values, such as its identifier. */
export const eliminarDatosCierreSesion = clearAllAsyncStorage;

/** Works offline. The app still remembers the member. */
export function endSession(navigation: Navigation): void {
  for (const key of sessionKeys) void removeValue(key);
  navigation.replace('Login');
}

function removeDocuments() {
  try {
    removeDownloads();
  } catch (error) {
    console.warn('removeDocuments:', (error as Error).name);
  }
}

/** Signs out and removes the member's data from this phone, except for the password for biometric sign-in. */
export async function handleLogOut(navigation: Navigation): Promise<void> {
  removeDocuments();
  const keys = (await getAllKeys()).filter((key) => key !== '' && !isPhoneKey(key));
  await Promise.all(keys.map(removeValue));
  const leave = () => endSession(navigation);
  // iOS cannot change the route while a message is closing.
  if (Platform.OS === 'ios') setTimeout(leave, 400);
  else leave();
}
