import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { hasInternetCredentials, resetInternetCredentials } from 'react-native-keychain';

import { waitUntilActive } from './appState';
import type { Credential, UnlockPrompt } from './credentials';
import { randomId } from './randomId';
import { unlockTitle } from './unlockTitle';

const PASSWORD = 'password';

/** The package takes no other characters than letters, digits, "_", "-" and ".". */
const entryOf = (name: string) => encodeURIComponent(name).replaceAll('%', '.');

/**
 * Each password has a key of its own, which is good for one use at a time and ends when another finger or face is
 * enrolled. The name of the key needs neither to be read, and so tells whether there is a password.
 */
const keyOf = (name: string): Promise<string | null> => getItemAsync(entryOf(name));

async function behindReader(keychainService: string, prompt?: UnlockPrompt) {
  // A prompt that begins behind another app never answers, nor does any after it.
  await waitUntilActive();
  return {
    keychainService,
    requireAuthentication: true,
    authenticationPrompt: unlockTitle(prompt),
  };
}

/** What the package calls the failures of the system's prompt, with the system's codes. */
const promptFailures: Record<string, number> = {
  'Hardware unavailable': 1,
  'Unable to process': 2,
  Timeout: 3,
  'No space': 4,
  Lockout: 7,
  'Vendor error': 8,
  'Lockout permanent': 9,
  'No biometrics enrolled': 11,
  'Hardware not present': 12,
  'User canceled the authentication': 13,
  'No device credential': 14,
};

/** Only a reader that Android calls strong will do, and no pattern or PIN in its place. */
export const credentialStore = {
  has: async (name: string): Promise<boolean> => (await keyOf(name)) !== null,

  async read(name: string, prompt?: UnlockPrompt): Promise<string | null> {
    const key = await keyOf(name);
    if (!key) return null;
    try {
      return await getItemAsync(PASSWORD, await behindReader(key, prompt));
    } catch (error) {
      const { message } = error as Error;
      // Some phones answer so when the key has ended, others with null.
      if (message.includes('Could not decrypt')) return null;
      const [, kind, text] = /Could not authenticate the user: ([^.]+)\.? ?(.*)/s.exec(message) ?? [];
      throw kind ? new Error(`code: ${promptFailures[kind] ?? -1}, msg: ${text || kind}`) : error;
    }
  },

  async write(name: string, { password }: Credential, prompt?: UnlockPrompt): Promise<{ service: string }> {
    const key = randomId();
    await setItemAsync(PASSWORD, password, await behindReader(key, prompt));
    await setItemAsync(entryOf(name), key);
    return { service: name };
  },

  async remove(name: string): Promise<void> {
    const key = await keyOf(name);
    if (key) await deleteItemAsync(PASSWORD, { keychainService: key });
    await deleteItemAsync(entryOf(name));
    await credentialStore.removeFormer(name);
  },

  async removeFormer(name: string): Promise<boolean> {
    let isFound = false;
    for (const server of [`${name}asimetric`, `${name}simetric`]) {
      if (!(await hasInternetCredentials({ server }))) continue;
      await resetInternetCredentials({ server });
      isFound = true;
    }
    return isFound;
  },

  hasGeneric: async (_name: string): Promise<boolean> => false,
};
