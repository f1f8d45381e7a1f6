import { availableParallelism } from 'node:os';

import { runNpm } from './program';

interface Result {
  name: string;
  succeeded: boolean;
  seconds: number;
}

/** Slowest first. */
const parallelScripts = ['unit', 'android', 'ios', 'phones', 'web', 'typecheck', 'lint'];
/** The phone tests have to wait for the scripts that build their bundles. */
const dependencies: Record<string, string[]> = { phones: ['android', 'ios'] };
/** The browser tests run alone, because they wait in real time and would time out on a busy machine. */
const lastScript = 'e2e';

/** Most scripts use several cores themselves. */
const maxParallel = Math.max(1, Math.floor(availableParallelism() / 4));

const results: Result[] = [];

async function check(name: string) {
  const started = Date.now();
  const { succeeded, output } = await runNpm(['run', '--silent', name], { minutes: 20 });
  const seconds = Math.round((Date.now() - started) / 1000);
  results.push({ name, succeeded, seconds });
  console.log(`\n=== ${name}: ${succeeded ? 'passed' : 'FAILED'} in ${seconds} s\n${output.trimEnd()}`);
}

export async function main() {
  const waiting = new Set(parallelScripts);
  const hasEnded = (name: string) => results.some((result) => result.name === name);
  const next = async (): Promise<void> => {
    const name = [...waiting].find((script) => (dependencies[script] ?? []).every(hasEnded));
    if (!name) return;
    waiting.delete(name);
    await check(name).then(next);
  };
  await Promise.all(Array.from({ length: maxParallel }, next));
  await check(lastScript);

  const failed = results.filter(({ succeeded }) => !succeeded).length;
  console.log('\n=== summary');
  for (const { name, succeeded, seconds } of results) {
    console.log(`${succeeded ? 'passed' : 'FAILED'}  ${name.padEnd(10)} ${String(seconds).padStart(4)} s`);
  }
  console.log(`\n${results.length - failed} passed, ${failed} failed`);
  if (failed > 0) process.exitCode = 1;
}
