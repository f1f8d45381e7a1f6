import { rmSync } from 'node:fs';

import { runProgram } from './program';

/**
 * Runs the end-to-end tests in a folder. `args` are passed to the test runner. To run only some files, pass a part of
 * their name.
 */
export async function runJourneys(folder: string, args: string[], env?: Record<string, string>) {
  // The test runner empties its output folder when it starts, so parallel runs need separate ones.
  const results = `test-results/${process.pid}`;
  const runner = ['test', '--config', folder, '--output', results];
  const { succeeded } = await runProgram('@playwright/test/cli', [...runner, ...args], { live: true, env });
  if (!succeeded) throw new Error(`Tests in ${folder}/ failed.`);
  rmSync(results, { recursive: true, force: true });
}
