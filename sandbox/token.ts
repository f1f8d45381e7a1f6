/*
 * Turns an encrypted relay body into the same `Request` that the server builds for a direct call.
 * Decryption comes first, then the checks of the `jwe` values; a failed check throws
 * `InvalidTokenError`, which the relay answers with 400.
 */
import type { KeyObject } from 'node:crypto';

import { compactDecrypt } from 'jose';

import { parseJson } from './body';
import type { Request } from './checks';

const MAX_TIME_DIFFERENCE_MS = 5 * 60 * 1000;

/** The message never repeats a value from the request. */
export class InvalidTokenError extends Error {}

/** `token` is a JWE, not an access token. */
export async function decryptRequest(token: string, privateKey: KeyObject): Promise<Request> {
  const plaintext = await compactDecrypt(token, privateKey, {
    keyManagementAlgorithms: ['RSA-OAEP-256'],
    contentEncryptionAlgorithms: ['A128GCM'],
  }).catch(() => {
    throw new InvalidTokenError('the body is not a token, or was encrypted with another key');
  });
  const { headers, payload, jwe } = JSON.parse(Buffer.from(plaintext.plaintext).toString());
  // An empty ticket passes here, and the dispatcher decides whether the operation needs one.
  if (typeof jwe?.jwe_st !== 'string') throw new InvalidTokenError('jwe_st is missing');
  // The negated comparison also refuses a missing date, whose difference is NaN; `>=` would let it
  // through. Clocks may differ in either direction.
  if (!(Math.abs(Date.now() - jwe.jwe_date) < MAX_TIME_DIFFERENCE_MS))
    throw new InvalidTokenError('jwe_date is not the current time');
  // Two missing values count as equal.
  if (jwe.jwe_contentType !== headers?.['Content-Type'])
    throw new InvalidTokenError('jwe_contentType differs from the Content-Type header');
  if (!URL.canParse(jwe.jwe_endpoint)) throw new InvalidTokenError('jwe_endpoint is not a complete URL');

  const lowerCase = Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]);
  return {
    method: jwe.jwe_method,
    url: new URL(jwe.jwe_endpoint),
    headers: Object.fromEntries(lowerCase),
    body: typeof payload === 'string' ? parseJson(payload) : payload,
    ticket: jwe.jwe_st,
  };
}
