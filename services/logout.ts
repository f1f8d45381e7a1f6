import { Platform } from 'react-native';

import { clearAllAsyncStorage, getAllKeys, isOfPhone, removeValue, sessionKeys } from '@/core/store';
import { removeDownloads } from '@/platform/downloads';

interface Navigation {
  replace(route: 'Login'): void;
}

/** Forgets the phone's own values too. */
export const eliminarDatosCierreSesion = clearAllAsyncStorage;

/** Signs the member out, with or without a network, and opens "Login", which still knows who was here. */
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

/** Signs the member out and forgets them on this phone. Stored biometric credentials stay. */
export async function handleLogOut(navigation: Navigation): Promise<void> {
  removeDocuments();
  const keys = (await getAllKeys()).filter((key) => key !== '' && !isOfPhone(key));
  await Promise.all(keys.map(removeValue));
  const leave = () => endSession(navigation);
  // iOS changes no route while a message is still closing.
  if (Platform.OS === 'ios') setTimeout(leave, 400);
  else leave();
}
