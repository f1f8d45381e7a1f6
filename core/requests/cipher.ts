import { cbc } from '@noble/ciphers/aes.js';

import { systemAlert } from '@/platform/systemAlert';

import { settings } from '../environment';
import { parameter } from '../store';

const BLOCK_BYTES = 16;

const toBytes = (text: string) => Uint8Array.from(text, (char) => char.charCodeAt(0));
const fromBytes = (bytes: Uint8Array) => Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');

export const base64Encode = (text: string): string => btoa(text);

/** Ignores characters that are not Base64, such as line breaks. */
const base64Decode = (text: string) => atob(text.replace(/[^A-Za-z0-9+/]/g, ''));

/** The key is also the initialisation vector, as on the server. */
function aes(key: string) {
  const bytes = toBytes(key);
  return cbc(bytes, bytes, { disablePadding: true });
}

/** Uses AES-128-CBC with zero padding. Returns Base64. */
export function encryptText(text: string, key: string): string {
  const bytes = new TextEncoder().encode(text);
  const padded = new Uint8Array(Math.ceil(bytes.length / BLOCK_BYTES) * BLOCK_BYTES);
  padded.set(bytes);
  return base64Encode(fromBytes(aes(key).encrypt(padded)));
}

/** Decodes the insurer's parameter list, which is encrypted JSON in two layers of Base64. */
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

/** Encrypts a string in the same way as the parameter list. */
export function blnqP455c0d3(text: string): string {
  try {
    return encryptText(text, base64Decode(parameter('PARAM_INIT')));
  } catch (error) {
    console.log('blnqP455c0d3:', (error as Error).name);
    throw error;
  }
}
