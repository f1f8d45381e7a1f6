/*
 * Covers registration, a forgotten password and the sign-in with a code, including the ways back
 * out of each step. The flows share their screens: a form or the login leads to the choice of a
 * channel, then to the code. A sign-in also asks whether to register the phone, which must be
 * answered before the code is entered. Codes and terms are checked both when accepted and when the
 * member turns back.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import {
  button,
  chooseChannel,
  codeField,
  declineDevice,
  enterCode,
  expectRoute,
  registerPhone,
  signIn,
  skipSlides,
} from './steps';

const NEW_PASSWORD = 'Otra*Clave2027';

// Runs before every test here, so that the first page is the login and not the introduction.
test.beforeEach(({ call }) => skipSlides(call));

/**
 * Registration and recovery share this route, but label the password field differently. The match
 * must be exact, because "Contraseña" is also part of "Confirmación contraseña".
 */
async function fillForm(page: Page, documentNumber: string, label: string, password = NEW_PASSWORD) {
  await expectRoute(page, 'Registro');
  await page.getByLabel('Número de documento').fill(documentNumber);
  await page.getByLabel(label, { exact: true }).fill(password);
  await page.getByLabel('Confirmación contraseña', { exact: true }).fill(password);
}

test('a new member registers and signs in', async ({ page }) => {
  await page.goto('/');
  await button(page, 'REGISTRARME').click();
  await fillForm(page, '1020304104', 'Contraseña');
  await page.getByRole('checkbox').click();
  await button(page, 'CONTINUAR').click();
  await chooseChannel(page);
  await enterCode(page, 'REGISTRARME');
  await expectRoute(page, 'Login');

  await signIn(page, '1020304104', NEW_PASSWORD);
  await chooseChannel(page);
  await declineDevice(page);
  await enterCode(page, 'INICIAR SESIÓN');
  await expectRoute(page, 'Home');
});

test('a member replaces a forgotten password and signs in with the new one', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Olvidé mi contraseña').click();
  await fillForm(page, '1020304050', 'Asigna nueva contraseña');
  await button(page, 'CONTINUAR').click();
  await chooseChannel(page, 'correo electrónico');

  for (const [code, text] of [
    ['12345', 'Campo requerido.'],
    ['000000', 'El código ingresado no es válido'],
    ['654321', 'El código ingresado ha vencido'],
  ] as const) {
    await enterCode(page, 'RECUPERAR CONTRASEÑA', code);
    await expect(page.getByText(text)).toBeVisible();
    // The code with five digits only marks the field. Those with six are answered with a message
    // that has to be closed before the next attempt.
    if (code.length === 6) await button(page, 'CERRAR').click();
  }
  // The right code still works after the failed attempts, without asking for another one.
  await enterCode(page, 'RECUPERAR CONTRASEÑA');
  await expect(page.getByText('Tu contraseña ha sido cambiada exitosamente')).toBeVisible();
  await button(page, 'CERRAR').click();

  await expectRoute(page, 'Login');
  await signIn(page, '1020304050', NEW_PASSWORD);
  await expectRoute(page, 'SeleccionarEnvioCodigo');
});

test('the back button returns step by step, and the close button to "Login"', async ({ page }) => {
  await page.goto('/');
  const press = (name: string) => button(page, name).click();
  // The ways out are functions, so that each is used only after the form has been opened again.
  for (const leave of [() => press('Volver'), () => press('Cerrar'), () => page.goBack()]) {
    await press('Olvidé mi contraseña');
    await expectRoute(page, 'Registro');
    await leave();
    await expectRoute(page, 'Login');
  }

  await press('REGISTRARME');
  await fillForm(page, '1020304104', 'Contraseña');
  await page.getByRole('checkbox').click();
  await press('CONTINUAR');
  await chooseChannel(page);
  for (const route of ['SeleccionarEnvioCodigo', 'Registro']) {
    await press('Volver');
    await expectRoute(page, route);
  }
  // Going back through two screens must not lose what was typed in the form.
  await expect(page.getByLabel('Número de documento')).toHaveValue('1020304104');
  await press('Cerrar');

  await signIn(page, '1020304050');
  await expectRoute(page, 'SeleccionarEnvioCodigo');
  // Closes the sign-in at two stages, first at the choice of channel and then at the code. Both
  // must lead to "Login".
  await press('Cerrar');
  await expectRoute(page, 'Login');
  await signIn(page, '1020304050');
  await chooseChannel(page);
  await declineDevice(page);
  await press('Cerrar');
  await expectRoute(page, 'Login');
});

test('a code is sent by phone or by e-mail, and can be sent again after a minute', async ({ page }) => {
  // Has to come before the page loads, so that the app's timers run on this clock and the minute
  // below passes without waiting.
  await page.clock.install();
  for (const [channel, heading] of [
    ['celular', 'Revisa tu celular'],
    ['correo electrónico', 'Revisa tu correo electrónico'],
  ] as const) {
    // Opening the page again drops the unfinished sign-in of the first round. The checks after the
    // loop use the e-mail code of the second.
    await page.goto('/');
    await signIn(page, '1020304050');
    await chooseChannel(page, channel);
    await declineDevice(page);
    await expect(page.getByText(heading)).toBeVisible();
  }
  const again = button(page, 'No recibí el código de confirmación');
  await expect(again).toBeDisabled();
  await page.clock.runFor(60_000);
  await again.click();
  await enterCode(page, 'INICIAR SESIÓN');
  await expectRoute(page, 'Home');
});

test('a phone that was registered during the sign-in needs no code the next time', async ({ page }) => {
  await page.goto('/');
  await signIn(page, '1020304050');
  await chooseChannel(page);
  await page.getByRole('checkbox', { name: 'Aceptar Términos y Condiciones' }).click();
  await button(page, 'SI').click();
  await button(page, 'Permitir').click();
  await enterCode(page, 'INICIAR SESIÓN');
  await expect(page.getByText('Dispositivo registrado')).toBeVisible();
  await page.getByRole('dialog').getByRole('button').click();
  await expectRoute(page, 'Home');

  await page.reload();
  await expectRoute(page, 'Home');
  await button(page, 'Opciones de la cuenta').click();
  await page.getByText('Cerrar sesión').click();
  await expectRoute(page, 'Login');
  // Passes no document number and chooses no channel: reaching "Home" directly shows that the
  // phone is known.
  await signIn(page);
  await expectRoute(page, 'Home');
});

test('the new terms can be read before accepting them', async ({ page, call }) => {
  // With a registered phone, the new terms come right after the password, without a code in
  // between.
  await registerPhone(call, '1020304111');
  await page.goto('/');
  await signIn(page, '1020304111');
  for (const [link, route] of [
    ['Términos y Condiciones', 'Terminos'],
    ['Políticas de Privacidad', 'ProteccionDatos'],
  ] as const) {
    await page.getByRole('link', { name: link }).press('Enter');
    await expectRoute(page, route);
    await expect(page.frameLocator('iframe:visible').getByRole('heading')).toBeVisible();
    await button(page, 'Volver').click();
    // Reading a document must not count as an answer: the question has to be open again for the
    // other link and for "ACEPTAR".
    await expect(page.getByText('Actualización de Términos')).toBeVisible();
  }
  await button(page, 'ACEPTAR').click();
  await expectRoute(page, 'Home');
});

test('the back button of the terms for registering a phone returns to the screen for the code', async ({ page }) => {
  await page.goto('/');
  await signIn(page, '1020304050');
  await chooseChannel(page);
  // A checkbox has the same name as this link, so the role decides which one is pressed.
  await page.getByRole('link', { name: 'Aceptar Términos y Condiciones' }).click();
  await expectRoute(page, 'Terminos');
  await page.goBack();
  await expectRoute(page, 'IngresarCodigoConfirmacion');
  await declineDevice(page);
  // Exactly one field shows that returning from the terms did not leave a second copy of the code
  // screen.
  await expect(codeField(page)).toHaveCount(1);
  await button(page, 'Volver').click();
  await expectRoute(page, 'SeleccionarEnvioCodigo');
});
