/*
 * Checks the password ratings and the encryption. The cipher text is decrypted with Node's own
 * crypto module, so a mistake in the app's encryption cannot cancel itself out.
 */
import { createDecipheriv } from 'node:crypto';

import { settings } from '@/core/environment';

import { encriptarContrasena, validarSeguridadPassword } from './passwordPolicy';

test.each([
  ['', 0, 'x'],
  ['Clave*Segura', -1, '[0-9]'],
  ['Clave*1', 33, ''],
  ['clavesegura', 33, ''],
  ['clave*segura1', 66, ''],
  ['ClaveSegura_1', 66, ''],
  ['ClaveSegura*1', 100, ''],
])('rates the password %p with %i under the policy %p', (password, rating, policy) => {
  expect(validarSeguridadPassword(password, policy)).toBe(rating);
});

test('uses the built-in policy if the given one is not a valid expression', () => {
  // "(?<" makes the `RegExp` constructor throw, which brings in the built-in policy.
  const rate = (password: string) => validarSeguridadPassword(password, '(?<');
  expect([rate('Corta*1a'), rate('Clave*Segura1')]).toEqual([-1, 100]);
});

// The text is padded to blocks of 16 bytes, counted in UTF-8: "ñ" takes two, so 16 characters
// become 17 bytes and fill two blocks. Exactly 16 bytes need no extra block.
test.each([
  ['', 0],
  ['Contraseña de 16', 32],
  ['Clave de largo16', 16],
  ['Clave de largo 17', 32],
])('encrypts %p to %i bytes that the insurer can decrypt', (text, length) => {
  const cipherText = Buffer.from(encriptarContrasena(text), 'base64');
  const key = Buffer.from(settings.PARAMETER_KEY, 'latin1');
  // Node would expect a different padding, so the zero bytes are stripped by hand below.
  const decipher = createDecipheriv('aes-128-cbc', key, key).setAutoPadding(false);
  const plain = Buffer.concat([decipher.update(cipherText), decipher.final()]).toString();
  expect(cipherText).toHaveLength(length);
  expect(plain.replace(/\0+$/, '')).toBe(text);
});
