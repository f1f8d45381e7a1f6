import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { hasInternetCredentials, resetInternetCredentials } from 'react-native-keychain';

import { waitUntilActive } from './appState';
import type { Credential, UnlockPrompt } from './credentials';
import { randomId } from './randomId';
import { unlockTitle } from './unlockTitle';

const PASSWORD = 'password';

/** `expo-secure-store` only accepts letters, digits, "_", "-" and "." in names. */
const entryOf = (name: string) => encodeURIComponent(name).replaceAll('%', '.');

// Each password has its own key, which needs a fingerprint or face. Enrolling another fingerprint or face makes the key
// invalid. The key's name is stored without this protection, so that `has` needs no prompt.
const keyNameOf = (name: string): Promise<string | null> => getItemAsync(entryOf(name));

async function protectedOptions(keychainService: string, prompt?: UnlockPrompt) {
  // A prompt that opens while another app is in front never resolves, and neither do later ones.
  await waitUntilActive();
  return {
    keychainService,
    requireAuthentication: true,
    authenticationPrompt: unlockTitle(prompt),
  };
}

/** Android's codes for the errors that `expo-secure-store` reports by name. */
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

/** Only accepts biometrics that Android classifies as strong. A pattern or a PIN is not enough. */
export const credentialStore = {
  has: async (name: string): Promise<boolean> => (await keyNameOf(name)) !== null,

  async read(name: string, prompt?: UnlockPrompt): Promise<string | null> {
    const key = await keyNameOf(name);
    if (!key) return null;
    try {
      return await getItemAsync(PASSWORD, await protectedOptions(key, prompt));
    } catch (error) {
      const { message } = error as Error;
      // If the key has become invalid, some phones throw this error and others return null.
      if (message.includes('Could not decrypt')) return null;
      const [, kind, text] = /Could not authenticate the user: ([^.]+)\.? ?(.*)/s.exec(message) ?? [];
      throw kind ? new Error(`code: ${promptFailures[kind] ?? -1}, msg: ${text || kind}`) : error;
    }
  },

  async write(name: string, { password }: Credential, prompt?: UnlockPrompt): Promise<{ service: string }> {
    const key = randomId();
    await setItemAsync(PASSWORD, password, await protectedOptions(key, prompt));
    await setItemAsync(entryOf(name), key);
    return { service: name };
  },

  async remove(name: string): Promise<void> {
    const key = await keyNameOf(name);
    if (key) await deleteItemAsync(PASSWORD, { keychainService: key });
    await deleteItemAsync(entryOf(name));
    await credentialStore.removeLegacyPassword(name);
  },

  async removeLegacyPassword(name: string): Promise<boolean> {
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
