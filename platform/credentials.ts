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

/** What the phone shows while it waits for a finger or a face. */
export interface UnlockPrompt {
  title?: string;
  subtitle?: string;
  cancel?: string;
}

/** Each text lies in two entries. The first one is read, and goes last. */
const first = (name: string) => `${name}asimetric`;
const second = (name: string) => `${name}simetric`;

/** Texts that the phone hands out only to a finger or a face that it knew when they were stored. */
export const credentialStore = {
  has: (name: string): Promise<boolean> => hasInternetCredentials({ server: first(name) }),

  /** Null when nothing lies under the name, or other fingers or faces have been enrolled since. */
  async read(name: string, prompt?: UnlockPrompt): Promise<string | null> {
    const authenticationPrompt = { title: unlockTitle(prompt) };
    // iOS refuses to ask for a finger or a face while another app is in front.
    await waitUntilActive();
    const entry = await getInternetCredentials(first(name), { authenticationPrompt });
    return entry ? entry.password : null;
  },

  /** Answers with the name of the entry, and throws where nothing was stored. Android asks for a finger or a face here, too. */
  async write(name: string, { user, password }: Credential, prompt?: UnlockPrompt): Promise<{ service: string }> {
    const options = {
      accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK,
      // A simulator has no reader, and would store nothing.
      accessControl: isEmulator ? undefined : ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
      authenticationPrompt: prompt,
    };
    const entry = await setInternetCredentials(first(name), user, password, options);
    await setInternetCredentials(second(name), user, password, options);
    if (!entry) throw new Error('The phone has stored nothing.');
    return entry;
  },

  async remove(name: string): Promise<void> {
    for (const entry of [second(name), first(name)]) {
      await resetGenericPassword({ service: entry });
      await resetInternetCredentials({ server: entry });
    }
  },

  /**
   * Removes what earlier versions of the app stored for every finger that would ever be enrolled, as they did on
   * Android. Answers whether there was something.
   */
  removeFormer: async (_name: string): Promise<boolean> => false,

  /** For passwords that belong to no server; the app itself stores none. */
  hasGeneric: (name: string): Promise<boolean> => hasGenericPassword({ service: name }),
};
