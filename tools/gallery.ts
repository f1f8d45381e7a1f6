/*
 * Bundles the design system's gallery into a single HTML page in `dist` and prints its file URL,
 * which a browser can open without a server.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

import { bundlePage } from './bundlePage';

export async function main() {
  const page = await bundlePage('Gallery', "import './design-system/gallery';");
  mkdirSync('dist', { recursive: true });
  writeFileSync('dist/gallery.html', page);
  console.log(pathToFileURL(resolve('dist/gallery.html')).href);
}
