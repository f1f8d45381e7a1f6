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

/** The number may be as the member typed it, in lower case or with spaces around it. */
export interface MemberDocument {
  documentType: string;
  documentNumber: string | number;
}

export const userKey = ({ documentType, documentNumber }: MemberDocument): string =>
  (documentType + String(documentNumber).trim()).toUpperCase();

/** Earlier versions of the app used the document number as typed, so there may be entries under a second key. */
const allKeys = (member: MemberDocument) => [
  ...new Set([userKey(member), `${member.documentType}${member.documentNumber}`]),
];

async function deviceId(): Promise<string> {
  const key = parameter('KEY_DEVICE_ID');
  const stored = await getStringFromAsyncStorage(key);
  if (stored) return stored;
  // Don't replace an identifier that can't be read: the member would lose everything registered under it.
  if (stored === undefined) throw new Error('The identifier of the device could not be read.');
  const id = uuidv4();
  await setValueFromAsyncStorage(key, id);
  return id;
}

const deviceUserId = async (key: string) => `${await deviceId()}/${encriptarContrasena(key)}`;

/** Identifies the member on this phone, in the credential store and in the insurer's list of secure devices. */
export const getUuidApp = (member: MemberDocument): Promise<string> => deviceUserId(userKey(member));

async function firstUuidApp(member: MemberDocument, matches: (uuidApp: string) => boolean | Promise<boolean>) {
  for (const key of allKeys(member)) {
    const uuidApp = await deviceUserId(key);
    if (await matches(uuidApp)) return uuidApp;
  }
  return undefined;
}

export const findRegisteredUuidApp = (member: MemberDocument, registered: readonly string[]) =>
  firstUuidApp(member, (uuidApp) => registered.includes(uuidApp));

const findStoredUuidApp = (member: MemberDocument) => firstUuidApp(member, credentialStore.has);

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
    // The member is told that nothing was stored. A leftover entry would keep them from trying again.
    await credentialStore.remove(uuidApp).catch(() => {});
    throw failure;
  }
}

/** `password` has to be encrypted. */
export async function savePass({ password, ...member }: MemberDocument & { password: string }) {
  const [key, ...formerKeys] = allKeys(member) as [string, ...string[]];
  const entry = await writeEntry(await deviceUserId(key), { user: key, password });
  for (const former of formerKeys) await credentialStore.remove(await deviceUserId(former));
  return entry;
}

export async function replacePass(credential: MemberDocument & { password: string }): Promise<void> {
  if (await inKeychain(credential)) await savePass(credential);
}

const REFUSED_READ = 'biometricCounterError25293';

/** Resets the count of consecutive attempts in which iOS did not recognise the member's face. */
export const resetRefusedReads = (): void => GlobalData.removeItem(REFUSED_READ);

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

/** Thrown if the enrolled fingerprints or faces have changed since the password was stored. */
const changedBiometrics: BiometricFailure = { code: '-1', msg: 'Biometrics authentication failed' };

/** Returns false if no password is stored. Throws a `BiometricFailure` if the member is not recognised. */
export async function getPass(member: MemberDocument): Promise<string | false> {
  const uuidApp = await findStoredUuidApp(member).catch(() => undefined);
  if (!uuidApp) return false;
  const prompt = await unlockPrompt();
  const password = await withBiometricTimeout(credentialStore.read(uuidApp, prompt)).catch((failure) => {
    throw (Platform.OS === 'ios' ? iosFailure(failure, uuidApp) : androidFailure(failure)) ?? failure;
  });
  if (!password) {
    // The stored password can no longer be read. The member can store a new one only after it is removed.
    await credentialStore.remove(uuidApp).catch(() => {});
    throw changedBiometrics;
  }
  GlobalData.setItem('pwd', password);
  GlobalData.setItem('server', uuidApp);
  return password;
}

/** Whether this is the member's stored password, as last returned by `getPass`. */
export const isReleasedPass = async ({ password, ...member }: MemberDocument & { password: string }) =>
  GlobalData.getItem('pwd') === password && GlobalData.getItem('server') === (await findStoredUuidApp(member));

export async function deletePass(member: MemberDocument): Promise<void> {
  try {
    for (const key of allKeys(member)) await credentialStore.remove(await deviceUserId(key));
  } catch (error) {
    console.warn('deletePass:', (error as Error).name);
  }
}

/** Removes passwords that earlier versions of the app stored less securely. */
export async function removeFormerPass(member: MemberDocument): Promise<boolean> {
  const found = [];
  for (const key of allKeys(member)) found.push(await credentialStore.removeLegacyPassword(await deviceUserId(key)));
  return found.includes(true);
}

/** Whether the iOS keychain has a generic password for `service`. The members' passwords are not generic ones. */
export const checkPasswordForUser = (service: string): Promise<boolean> =>
  credentialStore.hasGeneric(service).catch(() => false);

/** Stores the password that `getPass` last returned again, and removes it from memory. No screen uses this. */
export async function closeSession(): Promise<void> {
  const password = GlobalData.getItem('pwd');
  const uuidApp = GlobalData.getItem('server');
  if (!password || !uuidApp) return;
  await writeEntry(uuidApp, { user: uuidApp, password });
}
