/*
 * Runs the Android credential store against an in-memory phone instead of the real native modules.
 * The fake secure store keeps texts in a map, remembers which enrolled fingers protect each one,
 * and records every prompt it would show. Tests steer it through `mockPhone`: changing `fingers`
 * stands for a new enrolment, and a filled `answer` makes the next prompts fail with that message.
 * Each test starts with one password already written, so one prompt has been recorded before its
 * first line runs.
 */
import * as keychain from 'react-native-keychain';

import * as appState from './appState';
import { credentialStore } from './credentials.android';

interface Options {
  keychainService?: string;
  requireAuthentication?: boolean;
  authenticationPrompt?: string;
}

/**
 * Jest moves `jest.mock` calls above the imports, and lets their factories refer to outer
 * variables whose names start with "mock". The fake functions read this object when called, not
 * when the factory runs, because it isn't initialised by then.
 */
const mockPhone = {
  fingers: 1,
  answer: '',
  prompts: [] as unknown[],
  texts: new Map<string, { text: string; fingers?: number }>(),
};

jest.mock('expo-secure-store', () => {
  // The same key under two keychain services gives two entries, as the store needs: it saves each
  // password as `password` under a random service.
  const place = (key: string, { keychainService = 'key_v1' }: Options = {}) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error('Invalid key provided to SecureStore.');
    return `${keychainService}-${key}`;
  };
  // The prompt is recorded before it fails, so refused prompts count too.
  const ask = (call: string, { authenticationPrompt }: Options = {}) => {
    mockPhone.prompts.push(authenticationPrompt);
    const rejection = `Call to function 'ExpoSecureStore.${call}' has been rejected.\n→ Caused by: `;
    if (mockPhone.answer) throw new Error(rejection + mockPhone.answer);
  };
  return {
    async getItemAsync(key: string, options?: Options) {
      const entry = mockPhone.texts.get(place(key, options));
      // Texts stored without authentication have no `fingers`, so they are returned without a
      // prompt. This is how the key's name is read.
      if (!entry?.fingers) return entry?.text ?? null;
      if (entry.fingers !== mockPhone.fingers) return null;
      ask('getValueWithKeyAsync', options);
      return entry.text;
    },
    async setItemAsync(key: string, text: string, options?: Options) {
      // Asking comes first, so a refused prompt leaves the map unchanged.
      if (options?.requireAuthentication) ask('setValueWithKeyAsync', options);
      const fingers = options?.requireAuthentication ? mockPhone.fingers : undefined;
      mockPhone.texts.set(place(key, options), { text, fingers });
    },
    async deleteItemAsync(key: string, options?: Options) {
      mockPhone.texts.delete(place(key, options));
    },
  };
});
jest.mock('react-native-keychain', () => ({
  hasInternetCredentials: jest.fn(async () => false),
  resetInternetCredentials: jest.fn(async () => {}),
}));

/**
 * The "/", "+" and "=" are not accepted as they stand, so these names test the escaping:
 * "/a/b+c==" becomes ".2Fa.2Fb.2Bc.3D.3D". The second name differs in one letter and must not find
 * the first one's password.
 */
const name = '00000000-0000-4000-8000-000000000001/a/b+c==';
const other = '00000000-0000-4000-8000-000000000001/a/b+d==';
const carolina = { user: 'CC1', password: 'cipher text' };
const prompt = { title: 'Escanea tu huella', subtitle: 'Para ingresar', cancel: 'cancelar' };

beforeEach(async () => {
  Object.assign(mockPhone, { fingers: 1, answer: '', prompts: [], texts: new Map() });
  expect(await credentialStore.write(name, carolina, prompt)).toEqual({ service: name });
});

test('Android asks for a fingerprint to store or read a password, but not to check whether there is one', async () => {
  expect(await credentialStore.has(name)).toBe(true);
  expect(await credentialStore.has(other)).toBe(false);
  expect(await credentialStore.read(other, prompt)).toBeNull();
  expect(mockPhone.prompts).toEqual(['Escanea tu huella']);
  expect(await credentialStore.read(name, undefined)).toBe('cipher text');
  // Without a prompt argument, the title must still be some text that isn't empty.
  expect(mockPhone.prompts).toEqual(['Escanea tu huella', expect.stringMatching(/./)]);

  await credentialStore.remove(name);
  expect(await credentialStore.has(name)).toBe(false);
  // Zero shows that both entries are gone: the password and the name of its key.
  expect(mockPhone.texts.size).toBe(0);
});

test('the fingerprint prompt waits while another app is in front', async () => {
  let comeBack = () => {};
  const away = new Promise<void>((resolve) => (comeBack = resolve));
  jest.spyOn(appState, 'waitUntilActive').mockReturnValue(away);
  const uses = Promise.all([credentialStore.read(name, prompt), credentialStore.write(other, carolina, prompt)]);
  // Lets both calls run until they wait for the app. Without this pause, the count of 1 would also
  // hold if they didn't wait at all. That 1 is the prompt from `beforeEach`; the read and the
  // write then make it 3.
  await new Promise(setImmediate);
  expect(mockPhone.prompts).toHaveLength(1);
  comeBack();
  await uses;
  expect(mockPhone.prompts).toHaveLength(3);
});

test('enrolling another fingerprint makes stored passwords unreadable, but not passwords stored afterwards', async () => {
  await credentialStore.write(other, carolina, prompt);
  mockPhone.fingers = 2;
  expect(await credentialStore.read(name, prompt)).toBeNull();
  // Writing again makes a new key under the current finger and points the name to it. The other
  // name still leads to a key of finger 1.
  await credentialStore.write(name, carolina, prompt);
  expect(await credentialStore.read(name, prompt)).toBe('cipher text');
  expect(await credentialStore.read(other, prompt)).toBeNull();
});

const user = 'Could not authenticate the user: ';
// The text up to the first full stop selects the code, and the rest becomes the message, further
// full stops included. A kind that isn't in the table gives -1, and a kind without further text
// serves as the message itself. Errors of another form pass through unchanged.
test.each([
  [`${user}User canceled the authentication. Cancelar`, 'code: 13, msg: Cancelar'],
  [`${user}Lockout. Demasiados intentos. Espera.`, 'code: 7, msg: Demasiados intentos. Espera.'],
  [`${user}Lockout permanent. Bloqueado`, 'code: 9, msg: Bloqueado'],
  [`${user}Unknown error (code: 5). Cancelado`, 'code: -1, msg: Cancelado'],
  [`${user}No biometrics are currently enrolled`, 'code: -1, msg: No biometrics are currently enrolled'],
  ['An error occurred when accessing the keystore: unknown', /keystore/],
])('the error "%s" is reported as "%s"', async (answer, message) => {
  mockPhone.answer = answer;
  await expect(credentialStore.read(name, prompt)).rejects.toThrow(message);
});

test('a password that Android can no longer decrypt counts as missing', async () => {
  mockPhone.answer = "Could not decrypt the value for key 'password' under keychain 'x'. Caused by: User changed or…";
  expect(await credentialStore.read(name, prompt)).toBeNull();
});

test('removeLegacyPassword removes the passwords of earlier versions, and returns whether there were any', async () => {
  // The first call uses up both answers, one for each old entry. The second call gets the default,
  // false.
  jest.mocked(keychain.hasInternetCredentials).mockResolvedValueOnce(true).mockResolvedValueOnce(true);
  expect([await credentialStore.removeLegacyPassword(name), await credentialStore.removeLegacyPassword(name)]).toEqual([true, false]);
  expect(jest.mocked(keychain.resetInternetCredentials).mock.calls.flat()).toEqual([
    { server: `${name}asimetric` },
    { server: `${name}simetric` },
  ]);
});
