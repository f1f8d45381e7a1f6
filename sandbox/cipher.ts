import { createCipheriv, createDecipheriv } from 'node:crypto';

import { setting } from './settings';

const BLOCK = 16;

// The key is the initialisation vector as well, and the text is filled up with zero bytes.
const key = () => Buffer.from(setting('PARAMETER_KEY'), 'latin1');

/** The Base64 text in which the app and the insurer exchange passwords and parameters. */
export function encrypt(text: string): string {
  const bytes = Buffer.from(text);
  const padded = Buffer.concat([bytes, Buffer.alloc((BLOCK - (bytes.length % BLOCK)) % BLOCK)]);
  const cipher = createCipheriv('aes-128-cbc', key(), key()).setAutoPadding(false);
  return Buffer.concat([cipher.update(padded), cipher.final()]).toString('base64');
}

/** Nothing when the text was not encrypted with this key. */
export function decrypt(text: string): string | undefined {
  try {
    const decipher = createDecipheriv('aes-128-cbc', key(), key()).setAutoPadding(false);
    return Buffer.concat([decipher.update(text, 'base64'), decipher.final()])
      .toString()
      .replace(/\0+$/, '');
  } catch {
    return undefined;
  }
}
