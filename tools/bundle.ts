import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { runProgram } from './program';
import { digestOfSources } from './sources';

const places = { android: 'Android', ios: 'iOS', web: 'the browser' };

export type Platform = keyof typeof places;

export const bundleFolder = (platform: Platform) => join('dist', platform);

export const browserBundle = bundleFolder('web');

/** The app's code. For a phone it is one file. */
export function codeFiles(platform: Platform): [string, ...string[]] {
  const folder = join(bundleFolder(platform), '_expo/static/js', platform);
  return readdirSync(folder).map((file) => join(folder, file)) as [string];
}

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Translates a phone's code for its engine. A release takes four times as long over it, to make it small. */
export function compile(platform: Platform, isRelease = false): Buffer {
  const compiler = join(require.resolve('hermes-compiler/package.json'), '../hermesc', compilers[process.platform]!);
  const file = join(bundleFolder(platform), 'app.hbc');
  const options = [isRelease ? '-O' : '-O0', '-w', '-emit-binary', '-out', file];
  execFileSync(compiler, [...options, ...codeFiles(platform)]);
  return readFileSync(file);
}

function madeOf(folder: string): string | undefined {
  try {
    return readFileSync(join(folder, 'made-of'), 'utf8');
  } catch {
    return undefined;
  }
}

/**
 * Bundles the app as a release does, unless all that it is made of is as it was the last time.
 * The bundle before it stays in use until the new one is whole.
 */
export async function bundle(platform: Platform) {
  const folder = bundleFolder(platform);
  const digest = digestOfSources();
  if (madeOf(folder) === digest) return;

  console.log(`Building the app for ${places[platform]}…`);
  const started = Date.now();
  const unfinished = `${folder}.${process.pid}`;
  process.once('exit', () => rmSync(unfinished, { recursive: true, force: true }));
  const asText = platform === 'web' ? [] : ['--no-bytecode', '--no-minify'];
  const { succeeded, output } = await runProgram(
    'expo/bin/cli',
    ['export', '--platform', platform, '--output-dir', unfinished, ...asText],
    { env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  // The bundler begins with a list of all settings.
  if (!succeeded) throw new Error(`${output.replace(/^env: .*\n/gm, '')}\nThe ${platform} bundle could not be built.`);
  writeFileSync(join(unfinished, 'made-of'), digest);
  rmSync(folder, { recursive: true, force: true });
  renameSync(unfinished, folder);
  console.log(`${folder}: ${Math.round((Date.now() - started) / 1000)} s`);
}

export async function main([name]: string[]) {
  const platform = name as Platform;
  await bundle(platform);
  // The engine of phones refuses what it does not know.
  if (platform !== 'web') compile(platform);
}
