import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, hexToBytes } from '@noble/ciphers/utils.js';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';

import { randomId } from './randomId';

const KEY = 'seal';
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** How a sealed text begins, so that what was stored before there were any is still read. */
const MARK = 'sealed:';

const randomHex = () => randomId().replaceAll('-', '');

/** The phone's safe store keeps it, which nobody can copy to another phone. */
function storedKey(): string {
  const stored = getItem(KEY, options);
  if (stored) return stored;
  const created = randomHex() + randomHex();
  setItem(KEY, created, options);
  return created;
}

let key: Uint8Array | undefined;

function ownKey(): Uint8Array {
  if (key) return key;
  try {
    key = hexToBytes(storedKey());
  } catch {
    // On a phone whose safe store fails, what is sealed can be read until the app ends.
    key = hexToBytes(randomHex() + randomHex());
  }
  return key;
}

/** Makes a text legible to this app on this phone alone. */
export function encryptValue(text: string): string {
  const nonce = randomHex();
  const sealed = gcm(ownKey(), hexToBytes(nonce)).encrypt(new TextEncoder().encode(text));
  return MARK + nonce + bytesToHex(sealed);
}

/** The text that was sealed; null when it was on another phone. */
export function decryptValue(row: string): string | null {
  if (!row.startsWith(MARK)) return row;
  const [nonce, sealed] = [row.slice(MARK.length, MARK.length + 32), row.slice(MARK.length + 32)];
  try {
    return new TextDecoder().decode(gcm(ownKey(), hexToBytes(nonce)).decrypt(hexToBytes(sealed)));
  } catch {
    return null;
  }
}
