import { availableParallelism } from 'node:os';

import { runNpm } from './program';

interface Result {
  name: string;
  succeeded: boolean;
  seconds: number;
}

/** Scripts of package.json, the longest first. */
const first = ['unit', 'android', 'ios', 'phones', 'web', 'typecheck', 'lint'];
/** What a script finds ready when others have ended. */
const needs: Record<string, string[]> = { phones: ['android', 'ios'] };
/** The journeys in a browser have the machine for themselves, because they wait for what a member would wait for. */
const last = 'e2e';

/** Most steps use several cores by themselves. */
const atOnce = Math.max(1, Math.floor(availableParallelism() / 4));

const results: Result[] = [];

async function check(name: string) {
  const started = Date.now();
  const { succeeded, output } = await runNpm(['run', '--silent', name], { minutes: 20 });
  const seconds = Math.round((Date.now() - started) / 1000);
  results.push({ name, succeeded, seconds });
  console.log(`\n=== ${name}: ${succeeded ? 'passed' : 'FAILED'} in ${seconds} s\n${output.trimEnd()}`);
}

/** Everything that must hold, with a summary at the end. */
export async function main() {
  const waiting = new Set(first);
  const hasEnded = (name: string) => results.some((result) => result.name === name);
  const next = async (): Promise<void> => {
    const name = [...waiting].find((script) => (needs[script] ?? []).every(hasEnded));
    if (!name) return;
    waiting.delete(name);
    await check(name).then(next);
  };
  await Promise.all(Array.from({ length: atOnce }, next));
  await check(last);

  const failed = results.filter(({ succeeded }) => !succeeded).length;
  console.log('\n=== summary');
  for (const { name, succeeded, seconds } of results) {
    console.log(`${succeeded ? 'passed' : 'FAILED'}  ${name.padEnd(10)} ${String(seconds).padStart(4)} s`);
  }
  console.log(`\n${results.length - failed} passed, ${failed} failed`);
  if (failed > 0) process.exitCode = 1;
}
