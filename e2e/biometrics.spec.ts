/*
 * Signs a member in by fingerprint and covers what happens when the sensor or the stored password
 * fails. `preparePhone` writes the phone's ID and a password to storage before the first page is
 * loaded, and the tests then choose the sensor's outcome in a dialog. The last two tests also
 * store a person, which makes the app remember the member.
 */
import type { BrowserContext, Page } from '@playwright/test';

import { type Call, expect, test } from './fixtures';
import { answerFingerprintDialog, button, expectRoute, skipSlides, storePassword } from './steps';

/** This member has registered the phone with the ID below, and needs no code on it. */
const member = { documentType: 'CC', documentNumber: '1020304112' };
/**
 * Has to stay equal to the ID registered for this member; with another one, the sign-in could ask
 * for a code.
 */
const PHONE_ID = '00000000-0000-4000-8000-000000000001';
const person = {
  datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '1020304112' },
  personaNatural: { datosBasicos: { primerNombre: 'GLORIA' } },
};

async function preparePhone(context: BrowserContext, call: Call, password: string) {
  await call('setStringFromAsyncStorage', 'deviceID', PHONE_ID);
  await skipSlides(call);
  await storePassword(context, call, member, password);
}

const signIn = (page: Page) => button(page, 'INICIAR SESIÓN').click();
/**
 * Without `exact`, any longer label containing this word would match as well.
 */
const field = (page: Page) => page.getByLabel('Contraseña', { exact: true });

test('after too many attempts and a wait, a member signs in by fingerprint', async ({ page, context, call }) => {
  await preparePhone(context, call, 'Clave*Segura1');
  // Installed before the page loads, so that the app's timers run on the controlled clock from the
  // start.
  await page.clock.install();
  await page.goto('/');
  await page.getByLabel('Número de documento').fill(member.documentNumber);
  await page.getByText('Ingresar con huella').click();
  // Choosing the fingerprint replaces the password field.
  await expect(field(page)).toBeHidden();

  await signIn(page);
  await answerFingerprintDialog(page, 'Demasiados intentos');
  const again = button(page, /^Vuelve a intentarlo/i);
  await expect(again).toBeDisabled();
  // Moves the clock on by 30,000 ms, half a minute, and fires the timers due in it, without a real
  // wait. The button is disabled before and can be pressed after.
  await page.clock.runFor(30_000);
  await again.click();
  await answerFingerprintDialog(page, 'Usar mi huella');
  await expectRoute(page, 'Home');
});

test('after any failure of the fingerprint sensor, a remembered member can enter the password', async ({
  page,
  context,
  call,
}) => {
  await preparePhone(context, call, 'Clave*Segura1');
  // With the person stored, the tests need not enter a document number.
  await call('setObjectFromAsyncStorage', 'persona', person);
  await page.goto('/');
  const fingerSwitch = page.getByRole('switch', { name: 'Ingresar con huella' });

  await signIn(page);
  await answerFingerprintDialog(page, 'cancelar');
  await expect(button(page, 'INICIAR SESIÓN')).toBeVisible();
  // Cancelling is not a failure: the switch stays on, and no password is asked for.
  await expect(fingerSwitch).toBeChecked();

  // Each row gives the outcome, the message and the button that closes it. The permanent lock is
  // last because no further fingerprint attempt is possible after it.
  for (const [outcome, text, close] of [
    ['Tiempo agotado', 'No se puede verificar tu identidad. Ingresa con tu contraseña.', 'CERRAR'],
    ['Falla sin código', 'Error Interno', 'CERRAR'],
    ['Bloqueo permanente', 'Demasiados intentos fallidos', 'INGRESA CON CONTRASEÑA'],
  ] as const) {
    await signIn(page);
    await answerFingerprintDialog(page, outcome);
    await expect(page.getByText(text)).toBeVisible();
    await button(page, close).click();
    // Wait for the dialog to close, because `fingerSwitch` can't take the focus behind it.
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(field(page)).toBeVisible();
    // Turns the fingerprint on again for the next row. After the permanent lock the switch is
    // gone, as checked below the loop.
    if (outcome !== 'Bloqueo permanente') await fingerSwitch.press('Space');
  }
  await expect(fingerSwitch).toBeHidden();
});

test('a password that was changed elsewhere replaces the stored one', async ({ page, context, call }) => {
  await preparePhone(context, call, 'Clave*Antigua1');
  await call('setObjectFromAsyncStorage', 'persona', person);
  await page.goto('/');

  await signIn(page);
  // The finger is accepted here, but the password stored with it is the old one, so an error has
  // to be closed.
  await answerFingerprintDialog(page, 'Usar mi huella');
  await button(page, 'CERRAR').click();
  await field(page).fill('Clave*Segura1');
  await signIn(page);
  // A second confirmation is needed after the new password is typed, before it replaces the old
  // one.
  await answerFingerprintDialog(page, 'Usar mi huella');
  await expectRoute(page, 'Home');
  // Compares encrypted values, which works because encrypting the same password again gives the
  // same text.
  expect(await call('getPass', member)).toBe(await call('encriptarContrasena', 'Clave*Segura1'));
});
