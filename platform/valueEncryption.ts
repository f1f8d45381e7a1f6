import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, hexToBytes } from '@noble/ciphers/utils.js';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';

import { randomId } from './randomId';

const KEY_NAME = 'seal';
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The prefix of encrypted values. Earlier versions of the app stored plain values, which can still be read. */
const PREFIX = 'sealed:';

const randomHex = () => randomId().replaceAll('-', '');

/** The key is in the phone's secure storage, which can't be copied to another phone. */
function storedKey(): string {
  const stored = getItem(KEY_NAME, options);
  if (stored) return stored;
  const created = randomHex() + randomHex();
  setItem(KEY_NAME, created, options);
  return created;
}

let key: Uint8Array | undefined;

function ownKey(): Uint8Array {
  if (key) return key;
  try {
    key = hexToBytes(storedKey());
  } catch {
    // If the secure storage fails, encrypted values can be read only until the app closes.
    key = hexToBytes(randomHex() + randomHex());
  }
  return key;
}

export function encryptValue(text: string): string {
  const nonce = randomHex();
  const encrypted = gcm(ownKey(), hexToBytes(nonce)).encrypt(new TextEncoder().encode(text));
  return PREFIX + nonce + bytesToHex(encrypted);
}

/** Returns null if the value was encrypted on another phone. */
export function decryptValue(row: string): string | null {
  if (!row.startsWith(PREFIX)) return row;
  const [nonce, encrypted] = [row.slice(PREFIX.length, PREFIX.length + 32), row.slice(PREFIX.length + 32)];
  try {
    return new TextDecoder().decode(gcm(ownKey(), hexToBytes(nonce)).decrypt(hexToBytes(encrypted)));
  } catch {
    return null;
  }
}
