/*
 * Checks how the app's shell reacts to idle time and to the back button. The page's clock is
 * replaced, so minutes pass at once, and a shared helper signs in and opens "Home" for the tests
 * that need a session. The assertions look at the route, since the URL does not change.
 */
import type { Page } from '@playwright/test';

import { type Call, expect, rememberSignIn, test } from './fixtures';
import { button, expectRoute } from './steps';

const FIVE_MINUTES_MS = 300_000;
/** A margin, because the page's clock keeps running between two steps of a test. */
const TEN_SECONDS_MS = 10_000;

async function openHome(page: Page, call: Call) {
  await rememberSignIn(call);
  // The clock has to be installed before the page loads, or the app would start its timers on the
  // real one.
  await page.clock.install();
  await page.goto('/');
  await expectRoute(page, 'Home');
}

test('after five minutes without a touch or key press, a private route is replaced by "Login"', async ({
  page,
  call,
}) => {
  await openHome(page, call);
  for (let time = 0; time < 2; time++) {
    await page.keyboard.press('Shift');
    // Each round lasts 290 seconds. Together they exceed the limit of 300, so "Home" survives only
    // because the second key press restarts the count; ten more seconds then complete the five
    // minutes.
    await page.clock.fastForward(FIVE_MINUTES_MS - TEN_SECONDS_MS);
  }
  await expectRoute(page, 'Home');
  await page.clock.fastForward(TEN_SECONDS_MS);
  await expectRoute(page, 'Login');
});

test('if the device has slept for more than five minutes, the first touch opens "Login"', async ({ page, call }) => {
  await openHome(page, call);
  // The clock advances, but no timer runs, as on a device that sleeps.
  await page.clock.setSystemTime(Date.now() + 2 * FIVE_MINUTES_MS);
  await page.mouse.click(10, 10);
  await expectRoute(page, 'Login');
});

test('five minutes without a touch on a public route also end the session', async ({ page, call }) => {
  await openHome(page, call);
  await button(page, 'Abrir menú').click();
  await button(page, 'Mis dispositivos seguros').click();
  await button(page, 'AGREGAR ESTE DISPOSITIVO').click();
  await page.getByRole('link', { name: 'Términos y Condiciones' }).click();
  await expectRoute(page, 'Terminos');
  await page.clock.fastForward(FIVE_MINUTES_MS);
  await expectRoute(page, 'Terminos');
  // The expired session shows only on leaving the public route: going back leads to "Login"
  // instead of the previous screen.
  await button(page, 'Volver').click();
  await expectRoute(page, 'Login');
  await expect(page.getByText('Tu sesión se ha cerrado por inactividad')).toBeVisible();
});

test('a public route without a previous screen ignores idle time and the back button', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'SALTAR' })).toBeVisible();
  await page.clock.fastForward(FIVE_MINUTES_MS);
  await page.goBack();
  await expectRoute(page, 'OnBoarding');
});

test("the browser's back button works like the phone's, and the URL stays the same", async ({
  page,
  call,
  baseURL,
}) => {
  await openHome(page, call);
  const answer = async (name: string) => {
    await page.goBack();
    await page.getByRole('dialog', { name: 'Espera!' }).getByRole('button', { name }).click();
  };
  await answer('Cancelar');
  await expectRoute(page, 'Home');
  expect(page.url()).toBe(`${baseURL}/`);
  // Cancelling must restore the extra history entry, or the next press of the back button would
  // leave the page without asking.
  expect(await page.evaluate(() => history.state)).toBe('ahead');
  await answer('Si');
  await expect(page).toHaveURL('about:blank');
});
