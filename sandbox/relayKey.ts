import { createPrivateKey, createPublicKey, generateKeyPairSync } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './settings';

const folder = join(root, '.cache');
const file = join(folder, 'relay-key.pem');

/** The relay's key pair. It outlives the sandbox, because browsers keep the public half for ten days. */
export function relayKey() {
  if (!existsSync(file)) create();
  const privateKey = createPrivateKey(readFileSync(file));
  return { privateKey, publicPem: createPublicKey(privateKey).export({ type: 'spki', format: 'pem' }) as string };
}

function create() {
  mkdirSync(folder, { recursive: true });
  const own = `${file}.${process.pid}`;
  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  writeFileSync(own, privateKey.export({ type: 'pkcs8', format: 'pem' }), { mode: 0o600 });
  try {
    // A link is made whole or not at all, so that of two sandboxes that start together one key wins.
    linkSync(own, file);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  } finally {
    rmSync(own);
  }
}
