/*
 * Times tasks on a simulated slow phone and returns one result for each. Every task gets a new
 * browser context, which is prepared at full speed, then slowed down, measured and closed. The
 * sandbox's control is shared by all of them and reset after each task, so the tasks must run one
 * after another. A step that fails rejects the whole run, and no results are returned.
 */
import type { Browser, Page } from '@playwright/test';

import { type Call, rememberSignIn } from '../e2e/fixtures';
import { harnessPage, openHarness } from '../e2e/harness/page';
import { button, expectRoute } from '../e2e/steps';
import { operations } from '../sandbox/operations';
import type { Sandbox } from '../sandbox/server';

interface TaskResult {
  task: string;
  seconds: number;
  calls: number;
  kilobytes: number;
}

/**
 * Latency is in milliseconds and throughput in bytes per second, so 30,000 is 240 kbit/s.
 */
const NETWORK_CONDITIONS = { latency: 400, downloadThroughput: 30_000, uploadThroughput: 30_000 };

/** Each service always takes the same time, from 100 to 300 ms. */
async function slowDown(page: Page, { control }: Sandbox) {
  // The delay depends only on the position in the list: 100, 167 and 234 ms for the first three,
  // then the same again, because 3 × 67 % 201 is 0.
  operations.forEach(({ name }, index) => control.fail(name, { delay: 100 + ((index * 67) % 201) }));
  // 75,000 bytes become 100,000 base64 characters, which need more than three seconds at 30,000
  // bytes per second.
  const picture = Buffer.alloc(75_000, 'portrait').toString('base64');
  control.fail('getPortraits', { delay: 200, body: { data: [{ urlPhoto: picture }] } });

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.emulateNetworkConditions', { offline: false, ...NETWORK_CONDITIONS });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/**
 * The first path segment must match as a whole: /files/a counts, /filesystem doesn't.
 */
const isCall = (url: string) => /^\/(gateway|files|tickets|outside|relay)(\/|$)/.test(new URL(url).pathname);

async function measure(page: Page, task: string, play: () => Promise<unknown>): Promise<TaskResult> {
  const started = performance.now();
  let calls = 0;
  let bytes = 0;
  // Listening starts before the task does, so its first request counts too. OPTIONS requests are
  // left out of the calls but not out of the bytes. A request that is unfinished at the end adds
  // only to the calls.
  page.on('request', (request) => (calls += Number(isCall(request.url()) && request.method() !== 'OPTIONS')));
  page.on('requestfinished', async (request) => {
    const sizes = isCall(request.url()) && (await request.sizes().catch(() => undefined));
    if (sizes) bytes += sizes.requestBodySize + sizes.responseBodySize;
  });
  await play();
  return { task, seconds: (performance.now() - started) / 1000, calls, kilobytes: bytes / 1000 };
}

/** A locator would only check twice a second whether something covers the control. */
async function press(page: Page, name: string) {
  await page.waitForFunction(
    (name) => {
      const controls = document.querySelectorAll<HTMLElement>('button, input, [role="button"], [role="checkbox"]');
      const control = [...controls].find((one) =>
        (one.getAttribute('aria-label') ?? one.textContent ?? '').trim().startsWith(name),
      );
      control?.scrollIntoView({ block: 'nearest' });
      const { left = 0, top = 0, width = 0, height = 0 } = control?.getBoundingClientRect() ?? {};
      // The topmost element at the control's centre must be the control or inside it. While
      // something covers it, or the control doesn't exist yet, the check repeats in the next
      // frame. Checking and clicking in one call leaves no time for a cover to appear in between.
      if (!control?.contains(document.elementFromPoint(left + width / 2, top + height / 2))) return false;
      control.click();
      return true;
    },
    name,
    { polling: 'raf', timeout: 40_000 },
  );
}

/** Opens the app as on a phone where it has been used before. */
async function openApp(browser: Browser, sandbox: Sandbox, isSignedIn = true) {
  const context = await browser.newContext({
    baseURL: sandbox.url,
    viewport: { width: 360, height: 640 },
    reducedMotion: 'reduce',
  });
  await context.addInitScript(() => Object.assign(window, { standInAnswers: { camera: 'taken' } }));
  const harness = await context.newPage();
  await openHarness(harness, sandbox.url, await harnessPage());
  const call: Call = (name, ...args) =>
    harness.evaluate(([name, args]) => window.call(name, args), [name, args] as const);

  const page = await context.newPage();
  await rememberSignIn(call);
  await page.goto('/');
  await expectRoute(page, 'Home');
  // Wait until the insurer's parameters are saved.
  await page.waitForTimeout(2000);
  await rememberSignIn(call);
  if (!isSignedIn) await call('removeValue', 'lastTime');
  await harness.close();
  // Comes last, so that the preparation above isn't throttled.
  await slowDown(page, sandbox);
  return page;
}

/**
 * Resolves as soon as the new document begins to load, so the presses that follow are tried while
 * the app is still starting.
 */
const startOf = (page: Page) => page.reload({ waitUntil: 'commit' });

export async function runSlowPhoneTasks(browser: Browser, sandbox: Sandbox): Promise<TaskResult[]> {
  const results: TaskResult[] = [];
  async function play(
    task: string,
    work: (page: Page) => Promise<unknown>,
    isSignedIn?: boolean,
    before?: typeof work,
  ) {
    const page = await openApp(browser, sandbox, isSignedIn);
    // Runs on the slowed page too, but outside the measured time.
    await before?.(page);
    results.push(await measure(page, task, () => work(page)));
    await page.context().close();
    sandbox.control.reset();
  }

  const signedOut = async (page: Page) => {
    await startOf(page);
    await press(page, 'INICIAR SESIÓN');
  };
  await play('start to "Login"', signedOut, false);
  const toHome = async (page: Page) => {
    await startOf(page);
    await press(page, 'Abrir menú');
  };
  await play('back to "Home"', toHome);

  const showCards = async (page: Page) => {
    await press(page, 'Mi carné');
    await press(page, 'Santiago');
    await press(page, 'VER CARNÉ');
    await page
      .getByAltText(/^Carné de /)
      .first()
      .waitFor({ timeout: 120_000 });
  };
  await play('member card of a child', showCards, true, toHome);

  const ask = async (page: Page) => {
    await press(page, 'Autorizaciones');
    await press(page, 'Solicitar Autorización');
    await press(page, 'Carolina');
    // The form is ready when it shows Carolina's city.
    await page.getByText('BOGOTA D.C.').waitFor();
    await press(page, 'CONTINUAR');
    for (const name of ['Adjuntar archivo', 'Tomar Foto']) await button(page, name).click({ timeout: 60_000 });
    await page.getByText('.jpg').waitFor();
    await press(page, 'ENVIAR');
    await page.getByText('radicada exitosamente').waitFor({ timeout: 120_000 });
  };
  await play('authorization with a photo', ask);
  return results;
}
