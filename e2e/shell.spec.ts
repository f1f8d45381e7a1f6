import type { Page } from '@playwright/test';

import { type Call, expect, rememberSignIn, test } from './fixtures';
import { button, expectRoute } from './steps';

const FIVE_MINUTES = 300_000;
/** The page's clock goes on between two steps of a test. */
const TEN_SECONDS = 10_000;

async function openHome(page: Page, call: Call) {
  await rememberSignIn(call);
  await page.clock.install();
  await page.goto('/');
  await expectRoute(page, 'Home');
}

test('five minutes without a touch or a key lead from a private route to "Login"', async ({ page, call }) => {
  await openHome(page, call);
  for (let time = 0; time < 2; time++) {
    await page.keyboard.press('Shift');
    await page.clock.fastForward(FIVE_MINUTES - TEN_SECONDS);
  }
  await expectRoute(page, 'Home');
  await page.clock.fastForward(TEN_SECONDS);
  await expectRoute(page, 'Login');
});

test('whoever comes back after five minutes finds "Login" at the first touch', async ({ page, call }) => {
  await openHome(page, call);
  // The clock goes on, and no timer runs.
  await page.clock.setSystemTime(Date.now() + 2 * FIVE_MINUTES);
  await page.mouse.click(10, 10);
  await expectRoute(page, 'Login');
});

test('five minutes without a touch on a public route end the session beneath it', async ({ page, call }) => {
  await openHome(page, call);
  await button(page, 'Abrir menú').click();
  await button(page, 'Mis dispositivos seguros').click();
  await button(page, 'AGREGAR ESTE DISPOSITIVO').click();
  await page.getByRole('link', { name: 'Términos y Condiciones' }).click();
  await expectRoute(page, 'Terminos');
  await page.clock.fastForward(FIVE_MINUTES);
  await expectRoute(page, 'Terminos');
  await button(page, 'Volver').click();
  await expectRoute(page, 'Login');
  await expect(page.getByText('Tu sesión se ha cerrado por inactividad')).toBeVisible();
});

test('on a public route neither time nor the back button does anything', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'SALTAR' })).toBeVisible();
  await page.clock.fastForward(FIVE_MINUTES);
  await page.goBack();
  await expectRoute(page, 'OnBoarding');
});

test("the browser's back button is the phone's, and the page's history tells nothing", async ({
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
  expect(await page.evaluate(() => history.state)).toBe('ahead');
  await answer('Si');
  await expect(page).toHaveURL('about:blank');
});
