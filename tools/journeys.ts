import { rmSync } from 'node:fs';

import { runProgram } from './program';

export async function runJourneys(folder: string, args: string[], env?: Record<string, string>) {
  // The test runner empties its output folder when it starts, so parallel runs need separate ones.
  const results = `test-results/${process.pid}`;
  const runner = ['test', '--config', folder, '--output', results];
  const { succeeded } = await runProgram('@playwright/test/cli', [...runner, ...args], { live: true, env });
  if (!succeeded) throw new Error(`Tests in ${folder}/ failed.`);
  rmSync(results, { recursive: true, force: true });
}
