import { Platform } from 'react-native';

import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';

import { checkBiometryAvailability } from './biometryType';
import { deletePass, getUuidApp, inKeychain, isReleasedPass, type MemberDocument, savePass } from './credentials';

const KEY = 'password_incorrect';

/** The next sign-in replaces an outdated stored password ("renewal"), or asks the member first ("offer"). */
type Due = Record<string, 'renewal' | 'offer' | undefined>;

type Credential = MemberDocument & { password: string };

const readDue = async (): Promise<Due> => (await getObjectFromAsyncStorage(KEY)) ?? {};

const dueOf = async (member: MemberDocument) => (await readDue())[await getUuidApp(member)];

const setDue = async (member: MemberDocument, due?: 'renewal' | 'offer') =>
  setObjectFromAsyncStorage(KEY, { ...(await readDue()), [await getUuidApp(member)]: due });

/** A problem with the stored password must not stop the member. */
const neverFails = (work: (credential: Credential) => Promise<void>) => (credential: Credential) =>
  work(credential).catch((error: Error) => console.log('passRenewal:', error.name));

/** Call this if the insurer has refused a password. If it is the stored one, it is removed and never sent again. */
export const dropRefusedPass = neverFails(async (credential) => {
  if (!(await isReleasedPass(credential))) return;
  await setDue(credential, 'renewal');
  await deletePass(credential);
});

/** Call this after each sign-in. If the stored password was refused, the new one replaces it. */
export const renewRefusedPass = neverFails(async (credential) => {
  if ((await dueOf(credential)) !== 'renewal' || !(await checkBiometryAvailability())) return;
  // Android asks for a fingerprint here. If the member cancels, the home screen offers biometric sign-in again.
  await setDue(credential, 'offer');
  await savePass(credential);
});

/** Call this after the member has set a new password without signing in, which makes the stored one outdated. */
export const renewRecoveredPass = neverFails(async (credential) => {
  if (!(await inKeychain(credential)) && !(await dueOf(credential))) return;
  await setDue(credential, 'offer');
  // Android would ask for a fingerprint, although the member has not signed in.
  if (Platform.OS === 'ios') await savePass(credential);
  else await deletePass(credential);
});

/** Whether to ask the member to store the new password. Returns true only once. */
export async function consumePasswordSaveOffer(member: MemberDocument): Promise<boolean> {
  const isDue = (await dueOf(member)) === 'offer';
  if (isDue) await setDue(member);
  return isDue;
}
