import { rmSync } from 'node:fs';

import { runProgram } from './program';

/** Runs the journeys of a folder; arguments go to the test runner, so that a name runs one of them. */
export async function runJourneys(folder: string, args: string[], env?: Record<string, string>) {
  // The runner empties this folder when it starts; another run may be under way.
  const results = `test-results/${process.pid}`;
  const runner = ['test', '--config', folder, '--output', results];
  const { succeeded } = await runProgram('@playwright/test/cli', [...runner, ...args], { live: true, env });
  if (!succeeded) throw new Error(`Journeys of ${folder}/ have failed.`);
  rmSync(results, { recursive: true, force: true });
}
