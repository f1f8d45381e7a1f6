import { Platform } from 'react-native';

import { clearAllAsyncStorage, getAllKeys, removeValue } from '@/core/store';

/** Forgets the phone's own values too. */
export const eliminarDatosCierreSesion = clearAllAsyncStorage;

/** Belongs to the phone, or to everybody who uses it. */
const KEPT: readonly string[] = [
  'ip',
  'TiposDocumento',
  'deviceID',
  'useBiometrics',
  'KEY_HAS_ENTERED_BEFORE',
  'dontAskAgainByUser',
];

/** Forgets the member on this phone and opens "Login". Stored biometric credentials stay. */
export async function handleLogOut(navigation: { replace(route: 'Login'): void }): Promise<void> {
  const keys = (await getAllKeys()).filter((key) => key !== '' && !KEPT.includes(key));
  await Promise.all(keys.map(removeValue));
  const leave = () => navigation.replace('Login');
  // iOS changes no route while a message is still closing.
  if (Platform.OS === 'ios') setTimeout(leave, 400);
  else leave();
}
