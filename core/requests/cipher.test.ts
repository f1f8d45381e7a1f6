/*
 * Compares the decoder and the string encryption with Node's own AES instead of with each other,
 * so a mistake made in both directions would still show. `encryptedByServer` produces the expected
 * cipher text, and `twice` adds the outer Base64 layer that the parameter list has.
 */
import { createCipheriv } from 'node:crypto';

import { systemAlert } from '@/platform/systemAlert';

import { settings } from '../environment';
import { base64Encode, blnqP455c0d3, desencriptarBase64 } from '.';

jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

/**
 * Pads with zeros by hand: 13 bytes get 3, and 16 bytes get none because of the outer `% 16`.
 */
function encryptedByServer(text: string, key = settings.PARAMETER_KEY): string {
  const plain = Buffer.from(text);
  const cipher = createCipheriv('aes-128-cbc', key, key).setAutoPadding(false);
  const zeros = Buffer.alloc((16 - (plain.length % 16)) % 16);
  return Buffer.concat([cipher.update(plain), cipher.update(zeros), cipher.final()]).toString('base64');
}

/**
 * `ñ`, `–` and `€` take two or three bytes in UTF-8, so decoding byte by byte would fail here.
 */
const list = [{ name: 'MSG', value: 'Contraseña – 5 €' }];
const twice = (text: string) => Buffer.from(text).toString('base64');

test('the parameter list can have any length and contain line breaks', () => {
  for (const value of [list, [...list, ...list], ['12345678901']]) {
    const received = twice(encryptedByServer(JSON.stringify(value))).replace(/(.{20})/g, '$1\r\n');
    expect(desencriptarBase64(received)).toEqual(value);
  }
});

// "AAAA" decodes to 3 bytes, less than one block. "abcde" has a length that Base64 can't have.
test.each([
  ['encrypted with another key', twice(encryptedByServer(JSON.stringify(list), 'another-key-0016'))],
  ['with an incomplete block', twice('AAAA')],
  ['that is not Base64', 'abcde'],
])('a parameter list %s causes an alert and an error', (_, text) => {
  jest.mocked(systemAlert).mockClear();
  expect(() => desencriptarBase64(text)).toThrow();
  expect(systemAlert).toHaveBeenCalledWith('error en desencriptarBase64');
});

test('strings are encrypted as on the server', () => {
  for (const text of ['', 'Clave*Segura1', '16 characters...', 'ñandú']) {
    expect(blnqP455c0d3(text)).toBe(encryptedByServer(text));
  }
  // `ñ` is encoded as the single byte F1, not as its two UTF-8 bytes.
  expect(['a', 'ab', 'abc', 'ñ'].map(base64Encode)).toEqual(['YQ==', 'YWI=', 'YWJj', '8Q==']);
});
