import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { bundle, bundleFolder } from './bundle';

export const browserBundle = bundleFolder('web');

/** Folders that the app has nothing of; whatever is new beside them counts. */
const elsewhere = new Set(['node_modules', 'dist', 'sandbox', 'e2e', 'tools', 'android', 'ios', 'test-results']);

function sources(folder = '.'): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return elsewhere.has(path) || entry.name.startsWith('.') ? [] : sources(path);
    return /\.(test\.tsx?|md)$/.test(path) ? [] : [path];
  });
}

/** Changes with everything that the bundle is made of: sources, packages and settings. */
function digest(): string {
  const hash = createHash('sha256');
  for (const path of sources().sort()) hash.update(`${path}\n`).update(readFileSync(path));
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

function builtFrom(): string | undefined {
  try {
    return readFileSync(join(browserBundle, 'made-of'), 'utf8');
  } catch {
    return undefined;
  }
}

/** Builds the app for the browser, unless what it is made of is as it was the last time. */
export async function buildBrowserBundle() {
  const wanted = digest();
  if (builtFrom() === wanted) return;
  console.log('Building the app for the browser…');
  await bundle('web', wanted);
}

export const main = buildBrowserBundle;
