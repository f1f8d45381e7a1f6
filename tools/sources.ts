/*
 * Computes one SHA-256 digest of the files below the working directory and the EXPO_PUBLIC_
 * settings, so a change to either changes the digest.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { load } from '@expo/env';

/** These folders are not part of the bundles. */
const excludedFolders = new Set([
  'node_modules',
  'dist',
  'sandbox',
  'e2e',
  'phones',
  'tools',
  'android',
  'ios',
  'test-results',
]);

/**
 * Excluded names are compared with the whole relative path: tools is skipped, but src/tools isn't.
 */
function sources(folder = '.'): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return excludedFolders.has(path) || entry.name.startsWith('.') ? [] : sources(path);
    return /\.(test\.tsx?|md)$/.test(path) ? [] : [path];
  });
}

export function digestOfSources(): string {
  const hash = createHash('sha256');
  // Sorting makes the digest independent of the order in which folders are read.
  for (const path of sources().sort()) hash.update(`${path}\n`).update(readFileSync(path));
  load(process.cwd(), { silent: true });
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}
