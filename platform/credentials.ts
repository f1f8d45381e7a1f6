import {
  ACCESS_CONTROL,
  ACCESSIBLE,
  getInternetCredentials,
  hasGenericPassword,
  hasInternetCredentials,
  resetGenericPassword,
  resetInternetCredentials,
  setInternetCredentials,
  STORAGE_TYPE,
} from 'react-native-keychain';
import { Platform } from 'react-native';

import { isEmulator } from './deviceInfo';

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

/** Texts that the phone hands out only to a finger or a face that it knew when they were stored. */
export const credentialStore = {
  has: (name: string): Promise<boolean> => hasInternetCredentials({ server: name }),

  /** Null when nothing lies under the name. */
  async read(name: string, prompt?: UnlockPrompt): Promise<string | null> {
    const entry = await getInternetCredentials(name, { authenticationPrompt: prompt });
    return entry ? entry.password : null;
  },

  /** Answers with the name of the entry. Android asks for finger or face also when it stores one under "AES". */
  write(name: string, cipher: 'RSA' | 'AES', { user, password }: Credential, prompt?: UnlockPrompt) {
    // An iOS simulator has no reader, and would store nothing.
    const isBound = !(Platform.OS === 'ios' && isEmulator);
    return setInternetCredentials(name, user, password, {
      storage: cipher === 'RSA' ? STORAGE_TYPE.RSA : STORAGE_TYPE.AES_GCM,
      accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK,
      accessControl: isBound ? ACCESS_CONTROL.BIOMETRY_CURRENT_SET : undefined,
      authenticationPrompt: prompt,
    }) as Promise<false | { service: string }>;
  },

  async remove(name: string): Promise<void> {
    await resetGenericPassword({ service: name });
    await resetInternetCredentials({ server: name });
  },

  /** For passwords that belong to no server; the app itself stores none. */
  hasGeneric: (name: string): Promise<boolean> => hasGenericPassword({ service: name }),
};
