import { Platform } from 'react-native';

import {
  getStringFromAsyncStorage,
  GlobalData,
  parameter,
  parsedParameter,
  setValueFromAsyncStorage,
  uuidv4,
} from '@/core/store';
import { biometryType } from '@/platform/biometryType';
import { type Credential, credentialStore } from '@/platform/credentials';

import { biometricKind } from './biometryType';
import { type BiometricFailure, withBiometricTimeout } from './biometricTimeout';
import { encriptarContrasena } from './passwordPolicy';

/** A member's document, as it was typed, received or stored. */
export interface MemberDocument {
  documentType: string;
  documentNumber: string | number;
}

/** The one key of a member, however the number was typed. */
export const userKey = ({ documentType, documentNumber }: MemberDocument): string =>
  (documentType + String(documentNumber).trim()).toUpperCase();

/** The member's key, and the one with the unchanged number, under which earlier versions of the app may have stored. */
const allKeys = (member: MemberDocument) => [
  ...new Set([userKey(member), `${member.documentType}${member.documentNumber}`]),
];

async function deviceId(): Promise<string> {
  const key = parameter('KEY_DEVICE_ID');
  const stored = await getStringFromAsyncStorage(key);
  if (stored) return stored;
  // Another identifier would cut the member off from everything that this phone has stored and registered.
  if (stored === undefined) throw new Error('The identifier of the device could not be read.');
  const id = uuidv4();
  await setValueFromAsyncStorage(key, id);
  return id;
}

const deviceUserId = async (key: string) => `${await deviceId()}/${encriptarContrasena(key)}`;

/** Identifies the member on this phone, for the credential store and for the insurer's list of secure devices. */
export const getUuidApp = (member: MemberDocument): Promise<string> => deviceUserId(userKey(member));

async function firstUuidApp(member: MemberDocument, fits: (uuidApp: string) => boolean | Promise<boolean>) {
  for (const key of allKeys(member)) {
    const uuidApp = await deviceUserId(key);
    if (await fits(uuidApp)) return uuidApp;
  }
  return undefined;
}

/** The identifier under which this phone is among the given ones of the member's secure devices, if it is. */
export const findRegisteredUuidApp = (member: MemberDocument, registered: readonly string[]) =>
  firstUuidApp(member, (uuidApp) => registered.includes(uuidApp));

const findStoredUuidApp = (member: MemberDocument) => firstUuidApp(member, credentialStore.has);

/** Whether the member's password is stored for signing in with finger or face. */
export const inKeychain = async (member: MemberDocument): Promise<boolean> => {
  try {
    return (await findStoredUuidApp(member)) !== undefined;
  } catch {
    return false;
  }
};

async function unlockPrompt() {
  const kind = biometricKind(await biometryType());
  return kind && parsedParameter(`AUTHENTICATION_PROMPT_${kind}`);
}

function forgetReleasedPass() {
  GlobalData.removeItem('pwd');
  GlobalData.removeItem('server');
}

async function writeEntry(uuidApp: string, credential: Credential) {
  const prompt = await unlockPrompt();
  await credentialStore.remove(uuidApp);
  try {
    const entry = await withBiometricTimeout(credentialStore.write(uuidApp, credential, prompt));
    forgetReleasedPass();
    await setValueFromAsyncStorage(parameter('KEY_USE_BIOMETRICS'), true);
    return entry;
  } catch (failure) {
    // The member is told that nothing was stored, and can try again only while that is so.
    await credentialStore.remove(uuidApp).catch(() => {});
    throw failure;
  }
}

/** Stores the password, in the form in which it travels. Throws where the phone stores nothing. */
export async function savePass({ password, ...member }: MemberDocument & { password: string }) {
  const [key, ...formerKeys] = allKeys(member) as [string, ...string[]];
  const entry = await writeEntry(await deviceUserId(key), { user: key, password });
  for (const former of formerKeys) await credentialStore.remove(await deviceUserId(former));
  return entry;
}

/** Stores the password where one is stored already, and only there. */
export async function replacePass(credential: MemberDocument & { password: string }): Promise<void> {
  if (await inKeychain(credential)) await savePass(credential);
}

const REFUSED_READ = 'biometricCounterError25293';

/** Of faces that an iPhone did not recognise, the next one is the first again. */
export const forgetRefusedRead = (): void => GlobalData.removeItem(REFUSED_READ);

function iosFailure(
  { code, message }: { code?: string; message?: string },
  uuidApp: string,
): BiometricFailure | undefined {
  if (message === 'User canceled the operation.') return { code: '7', msg: `iOS: ${message}` };

  const refused = 'The user name or passphrase you entered is not correct.';
  if (code !== '-25293' && message !== refused) return undefined;
  const wasRefused = GlobalData.getItem(REFUSED_READ) === uuidApp;
  GlobalData.setItem(REFUSED_READ, wasRefused ? undefined : uuidApp);
  return { code: wasRefused ? '9' : '7', msg: `iOS: ${refused}` };
}

function androidFailure({ message = '' }: { message?: string }): BiometricFailure | undefined {
  const [, code = '', msg = ''] = /^code: (-?\d+), msg: (.*)/s.exec(message) ?? [];
  return parsedParameter('ERROR_CODE_BIOMETRICS_IDENTIFIED').includes(code) ? { code, msg } : undefined;
}

/** The fingers or faces are no longer those that were enrolled when the password was stored. */
const changedReader: BiometricFailure = { code: '-1', msg: 'Biometrics authentication failed' };

/**
 * Has the phone ask for finger or face, and answers the stored password; false when there is none.
 * Fails with a `BiometricFailure` when the member was not recognised.
 */
export async function getPass(member: MemberDocument): Promise<string | false> {
  const uuidApp = await findStoredUuidApp(member).catch(() => undefined);
  if (!uuidApp) return false;
  const prompt = await unlockPrompt();
  const password = await withBiometricTimeout(credentialStore.read(uuidApp, prompt)).catch((failure) => {
    throw (Platform.OS === 'ios' ? iosFailure(failure, uuidApp) : androidFailure(failure)) ?? failure;
  });
  if (!password) {
    // The member can store a password anew only when there is none.
    await credentialStore.remove(uuidApp).catch(() => {});
    throw changedReader;
  }
  GlobalData.setItem('pwd', password);
  GlobalData.setItem('server', uuidApp);
  return password;
}

/** Whether it is the member's stored password, as the phone has released it before. */
export const isReleasedPass = async ({ password, ...member }: MemberDocument & { password: string }) =>
  GlobalData.getItem('pwd') === password && GlobalData.getItem('server') === (await findStoredUuidApp(member));

/** Removes the member's password from the phone's store. What cannot be removed stays, without a word to the member. */
export async function deletePass(member: MemberDocument): Promise<void> {
  try {
    for (const key of allKeys(member)) await credentialStore.remove(await deviceUserId(key));
  } catch (error) {
    console.warn('deletePass:', (error as Error).name);
  }
}

/** Removes what an earlier version of the app stored less safely. Answers whether there was something. */
export async function removeFormerPass(member: MemberDocument): Promise<boolean> {
  const found = [];
  for (const key of allKeys(member)) found.push(await credentialStore.removeFormer(await deviceUserId(key)));
  return found.includes(true);
}

/** Whether a password that belongs to no member lies under the name. */
export const checkPasswordForUser = (service: string): Promise<boolean> =>
  credentialStore.hasGeneric(service).catch(() => false);

/** Stores the password that was last released anew, and forgets it. */
export async function closeSession(): Promise<void> {
  const password = GlobalData.getItem('pwd');
  const uuidApp = GlobalData.getItem('server');
  if (!password || !uuidApp) return;
  await writeEntry(uuidApp, { user: uuidApp, password });
}
