/*
 * Keeps passwords encrypted in IndexedDB, with a dialog in place of the phone's biometric prompt.
 * Writing asks first, then encrypts the whole credential with a new key and stores key, IV and
 * cipher text as one entry under the name. Reading loads the entry, asks, and then decrypts it. If
 * the dialog ends in anything but acceptance, `unlock` doesn't return, so the steps after it don't
 * run.
 */
import type { Credential, UnlockPrompt } from './credentials';
import { ask } from './standInDialog.web';
import { unlockTitle } from './unlockTitle';

interface Entry {
  /** The page can use this key, but not read it. */
  key: CryptoKey;
  /**
   * Decryption needs the same IV that was used to encrypt, so it is stored with the cipher text.
   */
  iv: Uint8Array<ArrayBuffer>;
  cipherText: ArrayBuffer;
}

const resultOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * Holds the promise rather than the database, so that calls made while it is still opening share
 * one connection.
 */
let database: Promise<IDBDatabase> | undefined;

function open() {
  const request = indexedDB.open('credentials');
  // Runs before the request succeeds, when the browser first creates the database. The store has
  // no key path, so `put` must be given the name separately.
  request.onupgradeneeded = () => request.result.createObjectStore('entries');
  return resultOf(request);
}

/**
 * Opens a new transaction on each call. A transaction ends by itself once it has no pending
 * requests, so make the request at once and don't await other work in between.
 */
async function entries(mode?: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= open();
  return (await database).transaction('entries', mode).objectStore('entries');
}

/** The numbers are the error codes of Android's biometric prompt. */
const failures = [
  ['7', 'Demasiados intentos'],
  ['9', 'Bloqueo permanente'],
  ['10', 'Lectura cancelada'],
  ['3', 'Tiempo agotado'],
  ['failure', 'Falla sin código'],
  ['silence', 'Sin respuesta'],
] as const;

/**
 * Returns only for "accepted". The cancel button, for example, throws "code: 13, msg: La lectura
 * no terminó.", the same form as the Android store's errors.
 */
async function unlock(prompt: UnlockPrompt = {}) {
  const { subtitle, cancel = 'Cancelar' } = prompt;
  const answer = await ask({
    name: 'biometrics',
    title: unlockTitle(prompt),
    text: subtitle,
    answers: [
      ['accepted', 'Usar mi huella'],
      ['13', cancel],
    ],
    outcomes: failures,
    dismissed: '10',
  });
  if (answer === 'accepted') return;
  // This promise never settles, so the caller keeps waiting, as with a prompt that doesn't answer.
  if (answer === 'silence') await new Promise(() => {});
  throw new Error(answer === 'failure' ? 'The reader has failed.' : `code: ${answer}, msg: La lectura no terminó.`);
}

export const credentialStore = {
  has: async (name: string): Promise<boolean> => (await resultOf((await entries()).count(name))) > 0,

  async read(name: string, prompt?: UnlockPrompt): Promise<string | null> {
    const entry: Entry | undefined = await resultOf((await entries()).get(name));
    if (!entry) return null;
    await unlock(prompt);
    const { key, iv, cipherText } = entry;
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, cipherText);
    return JSON.parse(new TextDecoder().decode(plain)).password;
  },

  async write(name: string, credential: Credential, prompt?: UnlockPrompt) {
    await unlock(prompt);
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(JSON.stringify(credential));
    // Encryption must finish before the transaction below opens, or that would end while waiting.
    const entry: Entry = { key, iv, cipherText: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, plain) };
    await resultOf((await entries('readwrite')).put(entry, name));
    return { service: name };
  },

  async remove(name: string): Promise<void> {
    await resultOf((await entries('readwrite')).delete(name));
  },

  removeLegacyPassword: async (_name: string): Promise<boolean> => false,

  hasGeneric: async (_name: string): Promise<boolean> => false,
};
