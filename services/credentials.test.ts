/*
 * Checks how members' passwords are stored, read and removed, with the phone's keychain replaced
 * by a map in memory. The tests look into the map to see which entries exist, and make single
 * reads or writes fail to see what the member is told. Map, stored values and `GlobalData` are
 * emptied before each test, because the released password and the count of refused reads live
 * there.
 */
import { Platform } from 'react-native';
import * as keychain from 'react-native-keychain';

import { clearAllAsyncStorage, getValueFromAsyncStorage, GlobalData } from '@/core/store';
import * as appState from '@/platform/appState';

import {
  closeSession,
  deletePass,
  findRegisteredUuidApp,
  getPass,
  getUuidApp,
  inKeychain,
  resetRefusedReads,
  savePass,
} from './credentials';
import { encriptarContrasena } from './passwordPolicy';

type Entry = keychain.SetOptions & { username: string; password: string };
/**
 * Jest moves the mock factory above this declaration and lets it refer only to outside variables
 * whose names start with `mock`. The map is touched only when a function of the mock is called,
 * and by then it exists.
 */
const mockEntries = new Map<string, Entry>();

jest.mock('react-native-keychain', () => ({
  ...jest.requireActual('react-native-keychain/lib/commonjs/enums'),
  getSupportedBiometryType: jest.fn(async () => 'Fingerprint'),
  hasInternetCredentials: async ({ server }: { server: string }) => mockEntries.has(server),
  getInternetCredentials: jest.fn(async (server: string) => mockEntries.get(server) ?? false),
  setInternetCredentials: jest.fn(async (server: string, username: string, password: string, options: object) => {
    mockEntries.set(server, { username, password, ...options });
    return { service: server };
  }),
  resetInternetCredentials: async ({ server }: { server: string }) => mockEntries.delete(server),
  resetGenericPassword: async () => true,
}));
jest.mock('@/platform/deviceInfo', () => ({ isEmulator: false }));

const read = jest.mocked(keychain.getInternetCredentials);
const write = jest.mocked(keychain.setInternetCredentials);

const member = { documentType: 'PA', documentNumber: 'AB123' };
/**
 * The same person as `member`: trimmed and in upper case, both give the key 'PAAB123'.
 */
const asTyped = { documentType: 'PA', documentNumber: ' ab123 ' };
const password = 'cipher text';

/**
 * Turns a rejection into a value. If nothing is thrown, the text 'no failure' makes the comparison
 * fail instead of passing unnoticed.
 */
const rejected = (answer: Promise<unknown>) => answer.then(() => 'no failure', (failure) => failure);

beforeEach(async () => {
  mockEntries.clear();
  GlobalData.clear();
  await clearAllAsyncStorage();
  // `getPass` looks at the system when a read fails, so a test can switch to iOS at any time
  // before that.
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => jest.restoreAllMocks());

/** Stores a password like earlier versions of the app, which used the document number as typed. */
async function storeUnderTypedNumber() {
  // The identifier has the form device/key, and the part before the slash is the same for every
  // key on this phone.
  const device = (await getUuidApp(member)).split('/')[0];
  // 'PA' followed by ' ab123 ' as typed gives 'PA ab123 ', which is a different key from
  // 'PAAB123'.
  const uuidApp = `${device}/${encriptarContrasena('PA ab123 ')}`;
  const entry = { username: 'PA ab123 ', password: 'old' };
  mockEntries.set(`${uuidApp}asimetric`, entry).set(`${uuidApp}simetric`, entry);
  return uuidApp;
}

test('iOS stores a password in two entries, which are tied to the currently enrolled biometrics', async () => {
  const uuidApp = await getUuidApp(member);
  expect(await savePass({ ...asTyped, password })).toEqual({ service: `${uuidApp}asimetric` });

  const bound = {
    username: 'PAAB123',
    password,
    accessControl: keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
    accessible: keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK,
    authenticationPrompt: expect.objectContaining({ title: 'Escanea tu huella' }),
  };
  expect(Object.fromEntries(mockEntries)).toEqual({ [`${uuidApp}asimetric`]: bound, [`${uuidApp}simetric`]: bound });
  expect(await getValueFromAsyncStorage('useBiometrics')).toBe(true);
  expect(await getPass(member)).toBe(password);
  expect(await getPass({ documentType: 'PA', documentNumber: 'AB124' })).toBe(false);

  // Works only because `getPass` has released the password above. The entry is written again with
  // the identifier as its user name, and the password leaves memory.
  await closeSession();
  expect(mockEntries.get(`${uuidApp}asimetric`)).toMatchObject({ username: uuidApp, password });
  expect(GlobalData.getItem('pwd')).toBeUndefined();
});

test('if the second entry cannot be stored, the first one is removed', async () => {
  // The first write does its normal work and the second one fails, which leaves one entry for
  // `savePass` to clean up.
  write.mockImplementationOnce(write.getMockImplementation()!).mockRejectedValueOnce(new Error('refused'));
  await expect(savePass({ ...member, password })).rejects.toThrow('refused');
  expect(mockEntries.size).toBe(0);
  expect(await getValueFromAsyncStorage('useBiometrics')).toBeNull();
});

test('storing a password fails if the phone never responds', async () => {
  jest.useFakeTimers();
  write.mockImplementationOnce(() => new Promise(() => {}));
  // The handler has to be attached before the clock moves, or the rejection would occur with
  // nobody listening.
  const failure = rejected(savePass({ ...member, password }));
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await failure).toMatchObject({ code: '3' });
});

test('iOS reads a stored password only while the app is in the foreground', async () => {
  await savePass({ ...member, password });
  let comeBack = () => {};
  // The executor runs at once, so `comeBack` already holds the real resolver when it is called
  // below.
  jest.spyOn(appState, 'waitUntilActive').mockReturnValue(new Promise((resolve) => (comeBack = resolve)));
  read.mockClear();
  const answer = getPass(member);
  // Lets all pending promise steps finish. Without this pause, the next check would pass merely
  // because `getPass` had not got far enough to read.
  await new Promise(setImmediate);
  expect(read).not.toHaveBeenCalled();
  comeBack();
  expect(await answer).toBe(password);
});

test('a password that an earlier version stored under the document number as typed is found, replaced and removed', async () => {
  const former = await storeUnderTypedNumber();
  expect(await getPass(asTyped)).toBe('old');
  expect(await findRegisteredUuidApp(asTyped, ['another', former])).toBe(former);
  // For `member` the typed key and the normal key are both 'PAAB123', so the entry under 'PA ab123
  // ' can't be found from here.
  expect(await findRegisteredUuidApp(member, [former])).toBeUndefined();

  await savePass({ ...asTyped, password });
  expect(mockEntries.has(`${former}asimetric`)).toBe(false);
  expect(await getPass(member)).toBe(password);

  // Puts the former entries next to the new ones, so that `deletePass` has to remove both kinds.
  await storeUnderTypedNumber();
  await deletePass(asTyped);
  expect(mockEntries.size).toBe(0);
  expect(await inKeychain(asTyped)).toBe(false);
});

const cancelled = { message: 'User canceled the operation.' };
const refused = { code: '-25293', message: 'The user name or passphrase you entered is not correct.' };
/**
 * Android hides the code inside the message. The comma in the text checks that the message isn't
 * cut off there.
 */
const prompt = (code: number) => ({ code: 'E_CRYPTO_FAILED', message: `code: ${code}, msg: Demasiados intentos, espera` });
const coded = (code: string, msg = 'Demasiados intentos, espera') => ({ code, msg });

// Unknown failures on Android pass through unchanged. On iOS a first refusal gives '7', a second
// in a row gives '9' and clears the count, so the third starts again at '7'.
test.each([
  ['android', 'known codes', [7, 9, 10, 13, -1].map(prompt), ['7', '9', '10', '13', '-1'].map((code) => coded(code))],
  ['android', 'any other failure', [prompt(99), cancelled], [prompt(99), cancelled]],
  ['ios', 'a cancelled prompt', [cancelled], [coded('7', 'iOS: User canceled the operation.')]],
  ['ios', 'refusals in a row', [refused, refused, refused], ['7', '9', '7'].map((code) => coded(code, `iOS: ${refused.message}`))],
] as const)('reading a password on %s fails with %s', async (system, _case, failures, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  await savePass({ ...member, password });
  const outcomes = [];
  for (const failure of failures) {
    read.mockRejectedValueOnce(failure);
    outcomes.push(await rejected(getPass(member)));
  }
  expect(outcomes).toEqual(expected);
  expect(GlobalData.getItem('pwd')).toBeUndefined();
});

test('the count of faces that iOS did not recognise is kept per member and can be reset', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const other = { ...member, documentNumber: 'AB124' };
  const codes = [];
  // The count remembers only the last refused member. `other` replaces `member`, gets '9' the
  // second time and clears it. The next refusal of `member` would lead to '9' at the end, but the
  // reset in between makes it '7'.
  for (const who of [member, other, other, member, 'forget', member] as const) {
    if (who === 'forget') {
      resetRefusedReads();
      continue;
    }
    // Storing a password must leave the count alone, or the second refusal of `other` would not
    // give '9'.
    await savePass({ ...who, password });
    read.mockRejectedValueOnce(refused);
    codes.push((await rejected(getPass(who))).code);
  }
  expect(codes).toEqual(['7', '7', '9', '7', '7']);
});

test('a password that can no longer be read is removed, so that a new one can be stored', async () => {
  await savePass({ ...member, password });
  // The entry exists but the read yields nothing. That has to be a failure with code '-1', unlike
  // the plain false for a member without an entry.
  read.mockResolvedValueOnce(false);
  expect(await rejected(getPass(member))).toMatchObject({ code: '-1', msg: expect.any(String) });
  expect(await inKeychain(member)).toBe(false);
});
