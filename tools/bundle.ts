/*
 * Exports the app with Expo into one folder per platform below `dist`, and compiles the phones'
 * code to Hermes bytecode. A finished folder contains `made-of`, the digest of the sources it was
 * built from, and `bundle` returns at once if that is still current. `codeFiles` and `compile`
 * read these folders, so `bundle` has to run for the platform first.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { runProgram } from './program';
import { digestOfSources } from './sources';

const platformNames = { android: 'Android', ios: 'iOS', web: 'the browser' };

export type Platform = keyof typeof platformNames;

export const bundleFolder = (platform: Platform) => join('dist', platform);

export const browserBundleFolder = bundleFolder('web');

/** Bundles for phones only have one file. */
export function codeFiles(platform: Platform): [string, ...string[]] {
  const folder = join(bundleFolder(platform), '_expo/static/js', platform);
  // The type promises at least one file, but nothing checks this at run time.
  return readdirSync(folder).map((file) => join(folder, file)) as [string];
}

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** `isRelease` makes the bytecode smaller, but takes four times as long. */
export function compile(platform: Platform, isRelease = false): Buffer {
  const compiler = join(require.resolve('hermes-compiler/package.json'), '../hermesc', compilers[process.platform]!);
  // Release and quick builds share this file, so each compilation replaces the previous result.
  const file = join(bundleFolder(platform), 'app.hbc');
  const options = [isRelease ? '-O' : '-O0', '-w', '-emit-binary', '-out', file];
  execFileSync(compiler, [...options, ...codeFiles(platform)]);
  return readFileSync(file);
}

/**
 * A missing folder or file gives undefined, which equals no digest and so leads to a build.
 */
function readDigest(folder: string): string | undefined {
  try {
    return readFileSync(join(folder, 'made-of'), 'utf8');
  } catch {
    return undefined;
  }
}

/** The previous bundle stays in place until the new one is complete. */
export async function bundle(platform: Platform) {
  const folder = bundleFolder(platform);
  // Taken before the build: if a source changes meanwhile, the stored digest is out of date and
  // the next call builds again.
  const digest = digestOfSources();
  if (readDigest(folder) === digest) return;

  console.log(`Building the app for ${platformNames[platform]}…`);
  const started = Date.now();
  // The process ID keeps builds of parallel processes apart. The folder lies beside its target, so
  // that a simple rename can move it.
  const unfinished = `${folder}.${process.pid}`;
  // Removes what a failed build leaves behind. After a successful one, the folder has been
  // renamed, and `force` ignores that it is gone.
  process.once('exit', () => rmSync(unfinished, { recursive: true, force: true }));
  // Phone bundles stay JavaScript text, because `compile` makes the bytecode itself.
  const asText = platform === 'web' ? [] : ['--no-bytecode', '--no-minify'];
  const { succeeded, output } = await runProgram(
    'expo/bin/cli',
    ['export', '--platform', platform, '--output-dir', unfinished, ...asText],
    { env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  // Leave out the list of all settings, which the bundler prints first.
  if (!succeeded) throw new Error(`${output.replace(/^env: .*\n/gm, '')}\nThe ${platform} bundle could not be built.`);
  // Written only after a successful export, so an incomplete folder never counts as current.
  writeFileSync(join(unfinished, 'made-of'), digest);
  // A folder can't be renamed onto one that still has files, so the old one goes first.
  rmSync(folder, { recursive: true, force: true });
  renameSync(unfinished, folder);
  console.log(`${folder}: ${Math.round((Date.now() - started) / 1000)} s`);
}

export async function main([name]: string[]) {
  const platform = name as Platform;
  await bundle(platform);
  // Compiling shows whether the phones' engine supports all of the code.
  if (platform !== 'web') compile(platform);
}
