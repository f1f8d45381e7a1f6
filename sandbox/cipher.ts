/*
 * Encrypts text to Base64 with AES in CBC mode and reverses this, with the cipher's own padding
 * turned off in both directions.
 */
import { createCipheriv, createDecipheriv } from 'node:crypto';

import { setting } from './settings';

const BLOCK_BYTES = 16;

// The key is also the initialisation vector, and the text is padded with zero bytes.
const key = () => Buffer.from(setting('PARAMETER_KEY'), 'latin1');

export function encrypt(text: string): string {
  const bytes = Buffer.from(text);
  // 20 bytes get 12 zeros. For 16 bytes the outer remainder turns 16 into 0, so no extra block is
  // added.
  const padded = Buffer.concat([bytes, Buffer.alloc((BLOCK_BYTES - (bytes.length % BLOCK_BYTES)) % BLOCK_BYTES)]);
  const cipher = createCipheriv('aes-128-cbc', key(), key()).setAutoPadding(false);
  return Buffer.concat([cipher.update(padded), cipher.final()]).toString('base64');
}

/**
 * Input that doesn't consist of whole blocks makes `final` throw, which gives undefined. Zero
 * characters at the end of the original text are lost with the padding.
 */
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
