/*
 * Measures the app's speed and size and prints one aligned line per figure. `main` builds the
 * three bundles first, because the sandbox serves the browser's bundle and the sizes are read from
 * `dist`. One sandbox and one browser then serve the measurements, which run one after another.
 * Requests and page starts are timed inside the page, repeated and reduced to a median, while the
 * counter tasks run once and bring their own figures.
 */
import { statSync } from 'node:fs';

import { type Browser, chromium } from '@playwright/test';

import { harnessPage, openHarness } from '../e2e/harness/page';
import { operations } from '../sandbox/operations';
import { type Sandbox, startSandbox } from '../sandbox/server';
import { browserBundleFolder, bundle, codeFiles, compile } from './bundle';
import { chromiumFlags, chromiumPath } from './chromium';
import { runSlowPhoneTasks } from './slowPhoneTasks';

/**
 * Has to be odd, so that the sorted times have a middle element: 9 runs give index (9 - 1) / 2 =
 * 4. With an even number, the index would be a fraction and the median undefined.
 */
const RUNS = 9;

/**
 * Each run is awaited before the next one starts, so runs never overlap. If one fails, the whole
 * series fails.
 */
async function repeat<Result>(measure: () => Promise<Result>): Promise<Result[]> {
  const results: Result[] = [];
  for (let run = 0; run < RUNS; run++) results.push(await measure());
  return results;
}

const print = (label: string, value: string) => console.log(`${label.padEnd(40)} ${value.padStart(10)}`);

function printMedian(label: string, times: number[]) {
  // Expects exactly `RUNS` times and reorders the caller's array. Without the comparison function,
  // numbers would be sorted as text, with 10 before 9. A median of 9.44 is printed as 9.4, and one
  // of 12.6 as 13.
  const median = times.sort((a, b) => a - b)[(RUNS - 1) / 2]!;
  print(label, `${median.toFixed(median < 10 ? 1 : 0)} ms`);
}

async function measureRelay(browser: Browser, { url }: Sandbox) {
  const page = await browser.newPage();
  await openHarness(page, url, await harnessPage());

  const operation = operations.find(({ name }) => name === 'parameterList')!;
  const endpoint = `${url}${operation.path}?name=ParametrosEpsAPP`;
  // The inner function runs in the page and can't see the variables around it, so its values are
  // passed as an argument. Token and headers are fetched before the clock starts, so only the
  // `service_method` calls count.
  const send = (count: number, isRelayed: boolean) =>
    page.evaluate(
      async ([endpoint, count, isRelayed]) => {
        const { dataBody } = await window.call('getToken', ['']);
        const headers = await window.call('standardHeaders', [`${dataBody.token_type} ${dataBody.access_token}`]);
        const request = [endpoint, 'GET', headers, undefined, '15000', false, isRelayed];
        const start = performance.now();
        // All requests start together, so the time is that of the whole group, up to its slowest
        // answer.
        const answers = await Promise.all(Array.from({ length: count }, () => window.call('service_method', request)));
        const time = performance.now() - start;
        // A refusal may come faster than a real answer and would distort the median, so it ends
        // the measurement.
        if (answers.some(({ status }) => status !== 200)) throw new Error('A request was refused.');
        return time;
      },
      [endpoint, count, isRelayed] as const,
    );

  for (const count of [1, 8, 40]) printMedian(`${count} relayed at once`, await repeat(() => send(count, true)));
  // By default, the operation only accepts relayed requests.
  operation.relayed = false;
  printMedian('1 sent directly', await repeat(() => send(1, false)));
  delete operation.relayed;
}

declare global {
  interface Window {
    modules: { defined: number; run: number };
  }
}

/** Modules register with the function `__d`, so this has to run in the page before the bundle. */
function countModules() {
  const modules = { defined: 0, run: 0 };
  type Define = (factory: (...args: unknown[]) => unknown, ...rest: unknown[]) => void;
  let define: Define | undefined;
  // Stands in for the bundle's own `__d`. It counts a definition at once, but a run only when the
  // wrapped factory is called, which shows how many modules the start really needs.
  const counting: Define = (factory, ...rest) => {
    modules.defined += 1;
    define!(
      (...args) => {
        modules.run += 1;
        return factory(...args);
      },
      ...rest,
    );
  };
  Object.assign(window, { modules });
  // The bundle assigns its `__d` to the setter, which keeps it in `define`. Whoever reads `__d`
  // afterwards gets `counting`, which passes each call on. Before the assignment, the getter
  // returns undefined, as if nothing were there.
  Object.defineProperty(window, '__d', { get: () => define && counting, set: (value: Define) => (define = value) });
}

async function measureStart(browser: Browser, { url }: Sandbox) {
  const visits = await repeat(async () => {
    // A page opened directly from the browser has its own context, so no visit profits from what
    // an earlier one cached.
    const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
    // tsx adds calls to `__name` to functions that are passed to the page.
    await page.addInitScript('window.__name = (value) => value');
    await page.addInitScript(countModules);
    await page.goto(url);
    // A locator would only check every half second.
    await page.waitForFunction(() => document.querySelector('button, [role="button"]'));
    // Both times count from the start of the navigation, so they need no subtraction.
    const visit = await page.evaluate(() => ({
      firstPicture: performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
      firstScreen: performance.now(),
      modules: window.modules,
    }));
    await page.close();
    return visit;
  });
  // The counts are taken from the first visit alone, while the times below use all visits.
  const [{ modules }] = visits as [(typeof visits)[0]];
  printMedian(
    'page opened to first picture',
    visits.map(({ firstPicture }) => firstPicture),
  );
  printMedian(
    'page opened to first screen',
    visits.map(({ firstScreen }) => firstScreen),
  );
  print('modules run until then', `${modules.run} of ${modules.defined}`);
}

async function measureCounterTasks(browser: Browser, sandbox: Sandbox) {
  console.log("\nAt a clinic's counter, with an old phone and a poor connection");
  for (const { task, seconds, calls, kilobytes } of await runSlowPhoneTasks(browser, sandbox)) {
    print(task, `${seconds.toFixed(1)} s, ${calls} calls, ${kilobytes.toFixed(0)} kB`);
  }
  console.log();
}

export async function main() {
  for (const platform of ['web', 'android', 'ios'] as const) await bundle(platform);

  const sandbox = await startSandbox({ port: 0, dist: browserBundleFolder });
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: chromiumFlags });
  // Browser and sandbox are closed even if a measurement fails. The error still reaches the
  // caller, and no sizes are printed then.
  try {
    console.log();
    await measureRelay(browser, sandbox);
    await measureStart(browser, sandbox);
    await measureCounterTasks(browser, sandbox);
  } finally {
    await browser.close();
    await sandbox.close();
  }
  const printSize = (platform: string, bytes: number) => print(`${platform} bundle`, `${(bytes / 1e6).toFixed(1)} MB`);
  // Phones are measured by their release bytecode, the browser by the sum of its script files.
  // 3,460,000 bytes are printed as 3.5 MB.
  for (const platform of ['android', 'ios'] as const) printSize(platform, compile(platform, true).length);
  printSize(
    'web',
    codeFiles('web').reduce((bytes, file) => bytes + statSync(file).size, 0),
  );
}
