/*
 * Plays sign-ins in a browser and checks which route or message follows. Tests that need a
 * registered phone or an earlier sign-in set this up through `call` before they open the page,
 * because the app reads that state when it starts. They then fill in the form with the shared
 * steps, and switch on a lost connection or a failing service just before the sign-in that should
 * meet it.
 */
import { expect, rememberSignIn, test } from './fixtures';
import { button, expectRoute, registerPhone, signIn, skipSlides } from './steps';

const FIVE_MINUTES_MS = 300_000;

test.beforeEach(({ call }) => skipSlides(call));

test('on a registered phone, the password opens "Home"', async ({ page, call }) => {
  await registerPhone(call, '1020304050');
  await page.goto('/');
  await signIn(page, '1020304050');
  await expectRoute(page, 'Home');
  expect(await call('getObjectFromAsyncStorage', 'contratosLogin')).toHaveLength(2);
});

test('on any other phone, the member chooses where the code is sent', async ({ page }) => {
  await page.goto('/');
  await signIn(page, '1020304050');
  await expectRoute(page, 'SeleccionarEnvioCodigo');
});

test('after five idle minutes, a message explains the sign-out, and only the password is needed', async ({
  page,
  call,
}) => {
  await registerPhone(call, '1020304050');
  await rememberSignIn(call);
  // Install the clock before the page loads, so that the app's timers and dates run on it and
  // `fastForward` can move them.
  await page.clock.install();
  await page.goto('/');
  await expectRoute(page, 'Home');
  await page.clock.fastForward(FIVE_MINUTES_MS);
  await expect(page.getByText('Tu sesión se ha cerrado por inactividad, puedes ingresar de nuevo')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expect(page.getByRole('heading', { name: 'Hola, Carolina Isabel' })).toBeVisible();
  // Without a document number, `signIn` fills in only the password, so this passes only if the app
  // still knows the member.
  await signIn(page);
  await expectRoute(page, 'Home');
});

test('another member can sign in, and no data of the previous member remains', async ({ page, call }) => {
  await rememberSignIn(call, 5);
  await page.goto('/');
  await button(page, 'CERRAR').click();
  await button(page, 'Cambiar de cuenta').click();
  await signIn(page, '1020304107');
  await expectRoute(page, 'SeleccionarEnvioCodigo');
  // Searching the storage as one string finds the number in any key or value.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('1020304050');
});

test('each reason for a refused sign-in has its own message and buttons', async ({ page, call, context, sandbox }) => {
  await registerPhone(call, '1020304106');
  await page.goto('/');
  const offline = async () => {
    await context.setOffline(true);
    // The app reports the lost connection at once, before the member signs in.
    await button(page, 'CERRAR').click();
  };
  // The case before this one leaves the browser offline, so the connection must return before the
  // service can answer with 503.
  const serviceDown = async () => {
    await context.setOffline(false);
    sandbox.control.fail('contractVerificationCode', { status: 503 });
  };
  // `before` runs ahead of the sign-in, and an `undefined` password makes `signIn` use its
  // default.
  type Refusal = [text: string, buttons: string[], document: string, password?: string, before?: () => Promise<void>];
  const refusals: Refusal[] = [
    ['Tus datos no coinciden', ['CERRAR'], '1020304050', 'Otra*Clave1'],
    ['Cuenta bloqueada', ['OLVIDÉ MI CONTRASEÑA', 'ACEPTAR'], '1020304101'],
    ['Contraseña vencida', ['OLVIDÉ MI CONTRASEÑA', 'CANCELAR'], '1020304102'],
    ['todavía no estás registrado', ['REGISTRARSE AHORA', 'CANCELAR'], '1020304104'],
    ['Los datos no coinciden con nuestros registros', ['CERRAR'], '1020304105'],
    ['Usuario no activo', ['CERRAR'], '1020304106'],
    ['no tiene conexión a internet', ['CERRAR'], '1020304050', undefined, offline],
    ['Error Interno', ['CERRAR'], '1020304050', undefined, serviceDown],
  ];
  for (const [text, buttons, document, password, before] of refusals) {
    await before?.();
    await signIn(page, document, password);
    const message = page.getByRole('dialog').filter({ hasText: text });
    // This compares the number, order and full text of the buttons. The last button must be the
    // one that only closes the message, because the next case uses the same form: for a blocked
    // account that is "ACEPTAR", not "OLVIDÉ MI CONTRASEÑA".
    await expect(message.getByRole('button')).toHaveText(buttons);
    // The second half of a double tap must not reach the form.
    await message.getByRole('button').last().dblclick();
    await expect(message).toBeHidden();
  }
});

test('on a small screen, the form scrolls to a missing document number', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 340 });
  await page.goto('/');
  await signIn(page);
  // `toBeVisible` would also accept text outside the visible part of the page, so only this check
  // proves the scrolling.
  await expect(page.getByText('Campo requerido.')).toBeInViewport();
});

test('a forced password change opens the password recovery, and accepted terms open "Home"', async ({ page, call }) => {
  for (const [document, text, route] of [
    ['1020304110', 'debes cambiar la contraseña', 'Registro'],
    ['1020304111', 'Actualización de Términos', 'Home'],
  ] as const) {
    await registerPhone(call, document);
    await page.goto('/');
    await signIn(page, document);
    await expect(page.getByText(text)).toBeVisible();
    await button(page, 'ACEPTAR').click();
    await expectRoute(page, route);
  }
});
