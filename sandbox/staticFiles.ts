/*
 * Reads a file below a given folder and adds its content type and caching rule, or returns
 * undefined so that the caller can answer otherwise.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.pdf': 'application/pdf',
};

export interface StaticFile {
  body: Buffer;
  headers: Record<string, string>;
}

export async function staticFile(folder: string, pathname: string): Promise<StaticFile | undefined> {
  const path = normalize(join(folder, decodeURIComponent(pathname)));
  // Checked after decoding, because "%2e%2e" turns into ".." only then. The separator keeps
  // "/dist-old" from passing as part of "/dist".
  if (!path.startsWith(normalize(folder) + sep)) return undefined;
  const body = await readFile(path).catch(() => undefined);
  if (!body) return undefined;

  // A name with a 32-digit hash changes with its content, so browsers may keep the file for a
  // year.
  const isHashed = /[.-][0-9a-f]{32}\./.test(path);
  return {
    body,
    headers: {
      'Content-Type': types[extname(path)] ?? 'application/octet-stream',
      'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    },
  };
}
