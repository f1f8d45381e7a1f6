/*
 * Adds the relay's routes: the public key, the encryption script and the endpoint for encrypted
 * requests. A POST is decrypted into a `Request` and goes through the same dispatcher as a direct
 * call. Faults set through `control` are read on each request, so they take effect without a
 * restart.
 */
import { setTimeout as wait } from 'node:timers/promises';

import type { FastifyInstance } from 'fastify';

import { buildEncryptionModule } from '../tools/encryptionModule';

import type { Control } from './control';
import { send, type Dispatch } from './dispatch';
import { relayKey } from './relayKey';
import { decryptRequest, InvalidTokenError } from './token';

export function addRelay(app: FastifyInstance, dispatch: Dispatch, control: Control) {
  const { privateKey, publicPem } = relayKey();
  const module = buildEncryptionModule();

  // Browsers keep the relay's public key in a cookie for ten days. Delete it if another sandbox has set it.
  app.addHook('onRequest', async (request, reply) => {
    const kept = /\bpem=([^;]*)/.exec(request.headers.cookie ?? '')?.[1];
    if (kept && decodeURIComponent(kept) !== publicPem) reply.header('Set-Cookie', 'pem=; Path=/; Max-Age=0');
  });

  app.get('/relay/jwe/publickey', (_request, reply) => {
    const fault = control.relay().key;
    if (fault === 'error') return reply.code(500).send();
    // "empty" and "broken" are still successful answers; only their text is no usable key.
    const answers = { empty: '', broken: 'no key', none: publicPem };
    return reply.type('text/plain').send(answers[fault ?? 'none']);
  });

  app.get('/cdn/:place/jwe.js', (_request, reply) => {
    const fault = control.relay().module;
    if (fault === 'missing') return reply.code(404).send();
    // The extra newline leaves the script working but changes its bytes, and so its hash.
    return reply.type('text/javascript').send(fault === 'changed' ? `${module.text}\n` : module.text);
  });

  app.post('/relay/jwe', async (request, reply) => {
    // The wait precedes decryption, so the delay counts towards the permitted age of `jwe_date`.
    await wait(control.relay().delay ?? 0);
    try {
      if (request.headers['content-type'] !== 'text/plain') throw new InvalidTokenError('the body is no text/plain');
      return send(reply, await dispatch(await decryptRequest(String(request.body), privateKey)));
    } catch (error) {
      // Other errors go on to the server's error handler, which answers 500.
      if (!(error instanceof InvalidTokenError)) throw error;
      console.log(`The relay refused a request: ${error.message}`);
      return reply.code(400).send({ error: error.message });
    }
  });
}
