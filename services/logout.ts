import { Platform } from 'react-native';

import { constantesAmbiente, constantesLocales } from '@/core/constants';
import { clearAllAsyncStorage, getAllKeys, removeValue } from '@/core/store';
import { removeDownloads } from '@/platform/downloads';

interface Navigation {
  replace(route: 'Login'): void;
}

/** Forgets the phone's own values too. */
export const eliminarDatosCierreSesion = clearAllAsyncStorage;

/** With them a restart, or whoever reads the phone's storage, could go on with the session. */
const SESSION = [
  'lastTime',
  constantesLocales.KEY_SESSION_ACTIVE,
  constantesLocales.KEY_ACCESS_TOKEN,
  constantesLocales.KEY_TGT_TOKEN,
  constantesLocales.KEY_ST_TOKEN,
  constantesAmbiente.KEY_CAS_TICKET,
];

/** Belongs to the phone, or to everybody who uses it. */
const KEPT: readonly string[] = [
  constantesLocales.KEY_IP,
  'TiposDocumento',
  constantesLocales.KEY_DEVICE_ID,
  constantesLocales.KEY_USE_BIOMETRICS,
  constantesLocales.KEY_HAS_ENTERED_BEFORE,
  'dontAskAgainByUser',
  'password_incorrect',
];

/** Signs the member out, with or without a network, and opens "Login", which still knows who was here. */
export function endSession(navigation: Navigation): void {
  for (const key of SESSION) void removeValue(key);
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
  const keys = (await getAllKeys()).filter((key) => key !== '' && !KEPT.includes(key));
  await Promise.all(keys.map(removeValue));
  const leave = () => endSession(navigation);
  // iOS changes no route while a message is still closing.
  if (Platform.OS === 'ios') setTimeout(leave, 400);
  else leave();
}
