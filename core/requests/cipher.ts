import { cbc } from '@noble/ciphers/aes.js';

import { systemAlert } from '@/platform/systemAlert';

import { settings } from '../environment';
import { parameter } from '../store';

const BLOCK = 16;

const toBytes = (text: string) => Uint8Array.from(text, (char) => char.charCodeAt(0));
const fromBytes = (bytes: Uint8Array) => Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');

/** Standard Base64 of the text's character codes, which have to be below 256. */
export const base64Encode = (text: string): string => btoa(text);

/** Skips what is no Base64, as line breaks. */
const base64Decode = (text: string) => atob(text.replace(/[^A-Za-z0-9+/]/g, ''));

/** The key's characters are also the initialisation vector. */
function aes(key: string) {
  const bytes = toBytes(key);
  return cbc(bytes, bytes, { disablePadding: true });
}

/** AES-128-CBC over the text's UTF-8 bytes, filled up with zeros. Answers Base64. */
export function encryptText(text: string, key: string): string {
  const bytes = new TextEncoder().encode(text);
  const padded = new Uint8Array(Math.ceil(bytes.length / BLOCK) * BLOCK);
  padded.set(bytes);
  return base64Encode(fromBytes(aes(key).encrypt(padded)));
}

/** Reads the server's parameter list: JSON, enciphered, and twice in Base64. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export function desencriptarBase64(text: string): any {
  try {
    const cipherText = toBytes(base64Decode(base64Decode(text)));
    const plain = aes(settings.PARAMETER_KEY).decrypt(cipherText);
    return JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(plain).replace(/\0+$/, ''));
  } catch (error) {
    console.log('desencriptarBase64:', (error as Error).name);
    void systemAlert('error en desencriptarBase64');
    throw error;
  }
}

/** The reverse of the list's cipher, with the key as the parameters give it. */
export function blnqP455c0d3(text: string): string {
  try {
    return encryptText(text, base64Decode(parameter('PARAM_INIT')));
  } catch (error) {
    console.log('blnqP455c0d3:', (error as Error).name);
    throw error;
  }
}
