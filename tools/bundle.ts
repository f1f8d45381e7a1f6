import { readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { runProgram } from './program';

export const bundleFolder = (platform: string) => join('dist', platform);

/** The code that a phone or a browser has to load, in bytes. */
export function bundleSize(platform: string): number {
  const folder = join(bundleFolder(platform), '_expo/static/js', platform);
  return readdirSync(folder).reduce((bytes, file) => bytes + statSync(join(folder, file)).size, 0);
}

/**
 * Bundles the app as a release does; for phones that includes compiling it to bytecode. The bundle before it
 * stays in use until the new one is whole. The note, if there is one, is put beside it under the name "made-of".
 */
export async function bundle(platform: string, note = '') {
  const started = Date.now();
  const folder = bundleFolder(platform);
  const unfinished = `${folder}.${process.pid}`;
  process.once('exit', () => rmSync(unfinished, { recursive: true, force: true }));
  const { succeeded, output } = await runProgram(
    'expo/bin/cli',
    ['export', '--platform', platform, '--output-dir', unfinished],
    { env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  // The bundler begins with a list of all settings.
  if (!succeeded) throw new Error(`${output.replace(/^env: .*\n/gm, '')}\nThe ${platform} bundle could not be built.`);
  if (note) writeFileSync(join(unfinished, 'made-of'), note);
  rmSync(folder, { recursive: true, force: true });
  renameSync(unfinished, folder);
  const megabytes = (bundleSize(platform) / 1e6).toFixed(1);
  console.log(`${folder}: ${megabytes} MB in ${Math.round((Date.now() - started) / 1000)} s`);
}

export const main = ([platform]: string[]) => bundle(platform!);
