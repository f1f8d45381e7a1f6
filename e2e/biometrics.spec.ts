import type { BrowserContext, Page } from '@playwright/test';

import { type Call, expect, test } from './fixtures';
import { answerReader, button, expectRoute, skipSlides, storePassword } from './steps';

/** The insurer knows the phone of that name as one of hers, and asks for no code there. */
const member = { documentType: 'CC', documentNumber: '1020304112' };
const PHONE = '00000000-0000-4000-8000-000000000001';
const person = {
  datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '1020304112' },
  personaNatural: { datosBasicos: { primerNombre: 'GLORIA' } },
};

async function preparePhone(context: BrowserContext, call: Call, text: string) {
  await call('setStringFromAsyncStorage', 'deviceID', PHONE);
  await skipSlides(call);
  await storePassword(context, call, member, text);
}

const signIn = (page: Page) => button(page, 'INICIAR SESIÓN').click();
const field = (page: Page) => page.getByLabel('Contraseña', { exact: true });

test('after too many attempts and a wait, a finger opens the session', async ({ page, context, call }) => {
  await preparePhone(context, call, 'Clave*Segura1');
  await page.clock.install();
  await page.goto('/');
  await page.getByLabel('Número de documento').fill(member.documentNumber);
  await page.getByText('Ingresar con huella').click();
  await expect(field(page)).toBeHidden();

  await signIn(page);
  await answerReader(page, 'Demasiados intentos');
  const again = button(page, /^Vuelve a intentarlo/i);
  await expect(again).toBeDisabled();
  await page.clock.runFor(30_000);
  await again.click();
  await answerReader(page, 'Usar mi huella');
  await expectRoute(page, 'Home');
});

test('a remembered member gets to the password whatever the reader does', async ({ page, context, call }) => {
  await preparePhone(context, call, 'Clave*Segura1');
  await call('setObjectFromAsyncStorage', 'persona', person);
  await page.goto('/');
  const fingerSwitch = page.getByRole('switch', { name: 'Ingresar con huella' });

  await signIn(page);
  await answerReader(page, 'cancelar');
  await expect(button(page, 'INICIAR SESIÓN')).toBeVisible();
  await expect(fingerSwitch).toBeChecked();

  for (const [outcome, text, close] of [
    ['Tiempo agotado', 'No se puede verificar tu identidad. Ingresa con tu contraseña.', 'CERRAR'],
    ['Falla sin código', 'Error Interno', 'CERRAR'],
    ['Bloqueo permanente', 'Demasiados intentos fallidos', 'INGRESA CON CONTRASEÑA'],
  ] as const) {
    await signIn(page);
    await answerReader(page, outcome);
    await expect(page.getByText(text)).toBeVisible();
    await button(page, close).click();
    // Until it has gone, a dialog keeps the focus.
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(field(page)).toBeVisible();
    if (outcome !== 'Bloqueo permanente') await fingerSwitch.press('Space');
  }
  await expect(fingerSwitch).toBeHidden();
});

test('a password that was changed elsewhere takes the place of the stored one', async ({ page, context, call }) => {
  await preparePhone(context, call, 'Clave*Antigua1');
  await call('setObjectFromAsyncStorage', 'persona', person);
  await page.goto('/');

  await signIn(page);
  await answerReader(page, 'Usar mi huella');
  await button(page, 'CERRAR').click();
  await field(page).fill('Clave*Segura1');
  await signIn(page);
  await answerReader(page, 'Usar mi huella');
  await expectRoute(page, 'Home');
  expect(await call('getPass', member)).toBe(await call('encriptarContrasena', 'Clave*Segura1'));
});
