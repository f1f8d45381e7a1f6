/*
 * Checks which screen a start of the app leads to, depending on what earlier starts and sign-ins
 * have stored. `rememberSignIn` stores a sign-in that is some minutes old before the page loads:
 * four minutes still open "Home", five lead to "Login".
 */
import { expect, rememberSignIn, test } from './fixtures';
import { expectLoginWithoutNotice, expectRoute } from './steps';

test('the first start shows the slides, and later starts go straight to "Login"', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('progressbar', { name: 'Cargando' })).toBeVisible();
  for (const title of ['Bienvenido', 'Tu plan', 'Menú', 'Acceso rápido', 'Mi administración']) {
    // A ratio of 1 needs the whole heading in view, so a slide that is still moving in does not
    // count yet.
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    await page.getByRole('button', { name: 'SIGUIENTE' }).click();
  }
  await expectRoute(page, 'Login');

  await page.reload();
  await expectRoute(page, 'Login');
});

test('a start within five minutes of the sign-in opens "Home"', async ({ page, call }) => {
  await rememberSignIn(call, 4);
  await page.goto('/');
  await expectRoute(page, 'Home');
  expect(await call('getObjectFromAsyncStorage', 'contratoSeleccionado')).toMatchObject({ idProduct: '30' });
  expect(await call('obtenerVariableSesion', 'user_id')).toBeTruthy();
});

test('a later start opens "Login" and explains the sign-out once', async ({ page, call }) => {
  await rememberSignIn(call, 5);
  await page.goto('/');
  await expectRoute(page, 'Login');
  await expect(page.getByText('Tu sesión se ha cerrado por inactividad, puedes ingresar de nuevo')).toBeVisible();

  await page.reload();
  await expectLoginWithoutNotice(page);
});

test('setting the clock back does not extend a session', async ({ page, call }) => {
  await rememberSignIn(call, 4);
  await page.goto('/');
  await expectRoute(page, 'Home');
  await page.keyboard.press('Shift');
  // With the clock three minutes back, a sign-in from four minutes ago looks one minute old. The
  // app must still ask for a new one.
  await page.clock.install({ time: Date.now() - 3 * 60_000 });
  await page.reload();
  await expectRoute(page, 'Login');
});
