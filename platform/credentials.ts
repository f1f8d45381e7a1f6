import {
  ACCESS_CONTROL,
  ACCESSIBLE,
  getInternetCredentials,
  hasGenericPassword,
  hasInternetCredentials,
  resetGenericPassword,
  resetInternetCredentials,
  setInternetCredentials,
} from 'react-native-keychain';

import { waitUntilActive } from './appState';
import { isEmulator } from './deviceInfo';
import { unlockTitle } from './unlockTitle';

export interface Credential {
  user: string;
  password: string;
}

export interface UnlockPrompt {
  title?: string;
  subtitle?: string;
  cancel?: string;
}

/** Each password is stored twice, under the names of two old kinds of encryption. Only the first entry is read. */
const firstEntry = (name: string) => `${name}asimetric`;
const secondEntry = (name: string) => `${name}simetric`;

/** Passwords that can only be read with a fingerprint or face that was enrolled when they were stored. */
export const credentialStore = {
  has: (name: string): Promise<boolean> => hasInternetCredentials({ server: firstEntry(name) }),

  /** Returns null if there is no such password, or if another fingerprint or face has been enrolled since. */
  async read(name: string, prompt?: UnlockPrompt): Promise<string | null> {
    const authenticationPrompt = { title: unlockTitle(prompt) };
    // iOS refuses to ask for a fingerprint or face while another app is in front.
    await waitUntilActive();
    const entry = await getInternetCredentials(firstEntry(name), { authenticationPrompt });
    return entry ? entry.password : null;
  },

  /** Android also asks for a fingerprint or face here. */
  async write(name: string, { user, password }: Credential, prompt?: UnlockPrompt): Promise<{ service: string }> {
    const options = {
      accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK,
      // A simulator has no biometric sensor, and would store nothing.
      accessControl: isEmulator ? undefined : ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
      authenticationPrompt: prompt,
    };
    const entry = await setInternetCredentials(firstEntry(name), user, password, options);
    await setInternetCredentials(secondEntry(name), user, password, options);
    if (!entry) throw new Error('The phone has stored nothing.');
    return entry;
  },

  async remove(name: string): Promise<void> {
    // The first entry is removed last, so that `has` returns true until both are gone.
    for (const entry of [secondEntry(name), firstEntry(name)]) {
      await resetGenericPassword({ service: entry });
      await resetInternetCredentials({ server: entry });
    }
  },

  /** On Android, earlier versions of the app stored passwords that fingerprints enrolled later can also unlock. */
  removeLegacyPassword: async (_name: string): Promise<boolean> => false,

  /** Checks the keychain for a generic password, which belongs to no server. The app itself doesn't store any. */
  hasGeneric: (name: string): Promise<boolean> => hasGenericPassword({ service: name }),
};
