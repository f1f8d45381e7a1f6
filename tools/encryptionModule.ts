import { createHash } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSync } from 'esbuild';

const root = join(__dirname, '..');

export const modulePath = join(root, '.cache', 'jwe.js');

/** The published module imports many others, which its digest would not cover. So all are bundled into one file. */
export function buildEncryptionModule(): { text: string; integrity: string } {
  const { outputFiles } = buildSync({
    stdin: { contents: "export { CompactEncrypt } from 'jose';", resolveDir: root },
    bundle: true,
    write: false,
    format: 'esm',
    platform: 'browser',
    target: 'es2018',
    minify: true,
    legalComments: 'none',
  });
  const text = outputFiles[0]!.text;
  mkdirSync(join(root, '.cache'), { recursive: true });
  writeFileSync(modulePath, text);
  return { text, integrity: `sha384-${createHash('sha384').update(text).digest('base64')}` };
}

/** Prints the value for EXPO_PUBLIC_MODULE_INTEGRITY. */
export const main = () => console.log(buildEncryptionModule().integrity);
