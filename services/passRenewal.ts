import { Platform } from 'react-native';

import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';

import { checkBiometryAvailability } from './biometryType';
import { deletePass, getUuidApp, inKeychain, isReleasedPass, type MemberDocument, savePass } from './credentials';

const KEY = 'password_incorrect';

/**
 * What is to take the place of a stored password that no longer holds, by member, as `getUuidApp` names them:
 * the password of the next sign-in, or what the member answers then.
 */
type Due = Record<string, 'renewal' | 'offer' | undefined>;

type Credential = MemberDocument & { password: string };

const readDue = async (): Promise<Due> => (await getObjectFromAsyncStorage(KEY)) ?? {};

const dueOf = async (member: MemberDocument) => (await readDue())[await getUuidApp(member)];

const setDue = async (member: MemberDocument, due?: 'renewal' | 'offer') =>
  setObjectFromAsyncStorage(KEY, { ...(await readDue()), [await getUuidApp(member)]: due });

/** Whatever becomes of the stored password, the member goes on. */
const neverFails = (work: (credential: Credential) => Promise<void>) => (credential: Credential) =>
  work(credential).catch((error: Error) => console.log('passRenewal:', error.name));

/** The insurer has refused the password. Where it is the stored one, that is never sent again. */
export const dropRefusedPass = neverFails(async (credential) => {
  if (!(await isReleasedPass(credential))) return;
  await setDue(credential, 'renewal');
  await deletePass(credential);
});

/** After each sign-in: its password takes the place of a refused one. */
export const renewRefusedPass = neverFails(async (credential) => {
  if ((await dueOf(credential)) !== 'renewal' || !(await checkBiometryAvailability())) return;
  // Android asks for a finger here. Who does not give it hears next what it is for.
  await setDue(credential, 'offer');
  await savePass(credential);
});

/** The member has set a new password without signing in. The stored one follows. */
export const renewRecoveredPass = neverFails(async (credential) => {
  if (!(await inKeychain(credential)) && !(await dueOf(credential))) return;
  await setDue(credential, 'offer');
  // Android would ask for a finger, for a member who has not signed in.
  if (Platform.OS === 'ios') await savePass(credential);
  else await deletePass(credential);
});

/** Whether the member, who has just signed in, is to be asked for a new stored password. Answers so once. */
export async function consumePasswordSaveOffer(member: MemberDocument): Promise<boolean> {
  const isDue = (await dueOf(member)) === 'offer';
  if (isDue) await setDue(member);
  return isDue;
}
