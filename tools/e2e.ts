import { rmSync } from 'node:fs';

import { buildBrowserBundle } from './browserBundle';
import { chromiumPath } from './chromium';
import { runProgram } from './program';

/** The journeys in a real browser; arguments go to the test runner, so that a name runs one of them. */
export async function main(args: string[]) {
  // Each of the runner's processes would otherwise look for a browser, and install it, by itself.
  process.env.CHROMIUM_PATH = chromiumPath();
  await buildBrowserBundle();
  // The runner empties this folder when it starts; another run may be under way.
  const results = `test-results/${process.pid}`;
  const runner = ['test', '--config', 'e2e', '--output', results];
  const { succeeded } = await runProgram('@playwright/test/cli', [...runner, ...args], { live: true });
  if (!succeeded) throw new Error('The browser tests failed.');
  rmSync(results, { recursive: true, force: true });
}
