import { getValueFromAsyncStorage, setStringFromAsyncStorage } from '@/core/store';
import { replacePass } from '@/services/credentials';

import type { Member } from './BiometricSignIn';

const UNLOCKED = 'has_biometry_and_succesfull';
const REFUSED = 'password_incorrect';

/** The phone has released the stored password. */
export const noteUnlock = () => setStringFromAsyncStorage(UNLOCKED, 'true');

/** The insurer has refused a password. */
export const noteRefusal = () => setStringFromAsyncStorage(REFUSED, 'true');

/** Puts the password of a sign-in in place of the stored one, when that has been released and refused before. */
export async function renewCredential(member: Member, password: string): Promise<void> {
  const isOutdated = (await getValueFromAsyncStorage(UNLOCKED)) && (await getValueFromAsyncStorage(REFUSED));
  if (!isOutdated) return;
  await replacePass({ ...member, password });
  await setStringFromAsyncStorage(UNLOCKED, '');
  await setStringFromAsyncStorage(REFUSED, '');
}
