import { createPrivateKey, createPublicKey, generateKeyPairSync } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { root } from './settings';

const folder = join(root, '.cache');
const file = join(folder, 'relay-key.pem');

/** The key pair is stored in a file, because browsers keep the public key for ten days. */
export function relayKey() {
  if (!existsSync(file)) createKeyFile();
  const privateKey = createPrivateKey(readFileSync(file));
  return { privateKey, publicPem: createPublicKey(privateKey).export({ type: 'spki', format: 'pem' }) as string };
}

function createKeyFile() {
  mkdirSync(folder, { recursive: true });
  const temporaryFile = `${file}.${process.pid}`;
  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  writeFileSync(temporaryFile, privateKey.export({ type: 'pkcs8', format: 'pem' }), { mode: 0o600 });
  try {
    // Creating a link is atomic. If two sandboxes start at the same time, both use the key that is linked first.
    linkSync(temporaryFile, file);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  } finally {
    rmSync(temporaryFile);
  }
}
