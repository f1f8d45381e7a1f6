/*
 * Finds a Chromium-based browser and chooses its flags. CHROMIUM_PATH comes first and must exist
 * if set. Otherwise the folders in PATH are searched, then the usual places. If both have none,
 * root on a system with `apt-get` gets one installed.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/**
 * `join` and `split` need strings, so variables that this system doesn't have get a default.
 */
const { PATH = '', PROGRAMFILES = '', 'PROGRAMFILES(X86)': PROGRAMFILES_X86 = '', LOCALAPPDATA = '' } = process.env;
const usualPlaces = [
  '/snap/bin/chromium',
  '/opt/google/chrome/chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  join(PROGRAMFILES, 'Google/Chrome/Application/chrome.exe'),
  join(LOCALAPPDATA, 'Google/Chrome/Application/chrome.exe'),
  join(PROGRAMFILES_X86, 'Microsoft/Edge/Application/msedge.exe'),
  join(PROGRAMFILES, 'Microsoft/Edge/Application/msedge.exe'),
];

function find(): string | undefined {
  // An earlier folder in PATH wins over an earlier name in `names`. The names have no `.exe`, so
  // installations on Windows are found through `usualPlaces`.
  const onPath = PATH.split(delimiter).flatMap((folder: string) => names.map((name) => join(folder, name)));
  return [...onPath, ...usualPlaces].find((path) => existsSync(path));
}

function install() {
  console.log('Installing Chromium for the browser tests…');
  const command = 'apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium';
  spawnSync(command, { shell: true, stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
}

export function chromiumPath(): string {
  const named = process.env.CHROMIUM_PATH;
  if (named) {
    if (!existsSync(named)) throw new Error(`CHROMIUM_PATH is "${named}", but there is no such file.`);
    return named;
  }
  // Windows has no `getuid`, hence the optional call. The result of the installation isn't looked
  // at: the second search below decides whether it worked.
  if (!find() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) install();
  const path = find();
  if (path) return path;
  throw new Error('The browser tests need Chromium, Chrome or Edge: install one, or set CHROMIUM_PATH to its path.');
}

/**
 * Chromium refuses to start as root with its sandbox on, so only root gets the last flag.
 */
export const chromiumFlags = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
  '--disable-quic',
  ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
];
