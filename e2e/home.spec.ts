/*
 * Drives the app from its first screen through signing in, the drawer, contracts, appointments and
 * the password warning, and checks each result by its visible Spanish text and route. Tests either
 * sign in on screen or prepare stored data through `call` before the page loads, so that they can
 * start further on. `sandbox.control` sets the remote parameters, which the app has to load again
 * before a change shows. Steps within a test build on each other: a dialog left open or a wrong
 * screen makes the next press fail.
 */
import type { Page } from '@playwright/test';

import { expect, rememberSignIn, test } from './fixtures';
import {
  answerFingerprintDialog,
  button,
  chooseChannel,
  declineDevice,
  enterCode,
  expectLoginWithoutNotice,
  expectRoute,
  openHome,
  PASSWORD,
  registerPhone,
  signIn,
  skipSlides,
} from './steps';

const openDrawer = (page: Page) => button(page, 'Abrir menú').click();
/**
 * This is looked up again at each use, so it can also check that the drawer has gone.
 */
const drawer = (page: Page) => page.getByRole('dialog', { name: 'Menú' });

test('after the installation, a member signs in, sees "Home" and signs out', async ({ page }) => {
  await page.goto('/');
  await button(page, 'SALTAR').click();
  await signIn(page, '1020304050');
  await chooseChannel(page);
  await declineDevice(page);
  await enterCode(page, 'INICIAR SESIÓN');
  await expectRoute(page, 'Home');

  const tiles = ['Citas', 'Certificados', 'Resultados Médicos', 'Autorizaciones', 'Red de atención'];
  // A plain string matches any part of a button's name, so "Citas" may fit several buttons.
  // `first()` avoids the error that Playwright raises for an ambiguous match.
  for (const name of [...tiles, 'Mi centro médico y odontológico']) {
    await expect(page.getByRole('button', { name }).first()).toBeVisible();
  }
  await expect(page.getByAltText('Tu foto')).toBeVisible();

  await openDrawer(page);
  // Accepts a time stamp such as "5/03/2027 9:05:07": the first number and the hour may have one
  // digit, while the month, minutes and seconds need two.
  await expect(drawer(page).getByText(/^\d+\/\d\d\/\d{4} \d+:\d\d:\d\d$/)).toBeVisible();
  await drawer(page).getByText('Cerrar sesión').click();
  await expectLoginWithoutNotice(page);

  // With the clock set back, the last sign-in seems recent. The session must stay closed anyway.
  await page.clock.install({ time: Date.now() - 10 * 60_000 });
  await page.reload();
  await expectLoginWithoutNotice(page);
});

test('a member declines fingerprint sign-in, and later activates it after a failed fingerprint check', async ({
  page,
  call,
}) => {
  // Presses the last button of the open message, whatever its label is. It expects a single
  // dialog, because `last()` counts through the buttons of all of them.
  const close = () => page.getByRole('dialog').getByRole('button').last().click();
  // Needs the login screen with the document number already in place. The test types that number
  // once, so the second call relies on the app still showing it after signing out.
  const signInWithOffer = async () => {
    await page.getByLabel('Contraseña', { exact: true }).fill(PASSWORD);
    await page.getByText('Ingresar con huella').click();
    await button(page, 'INICIAR SESIÓN').click();
    await expect(page.getByText('¡Verifica tu identidad!')).toBeVisible();
  };
  const signOut = async () => {
    await button(page, 'Opciones de la cuenta').click();
    await button(page, 'Cerrar sesión').click();
    await expectRoute(page, 'Login');
  };

  // Nothing below chooses a channel or enters a code, so the phone has to be registered before the
  // app starts.
  await registerPhone(call, '1020304050');
  await skipSlides(call);
  await page.goto('/');
  await page.getByLabel('Número de documento').fill('1020304050');
  await signInWithOffer();
  await button(page, 'CANCELAR').click();
  await expect(page.getByText('Activación cancelada')).toBeVisible();
  await close();
  await signOut();

  await signInWithOffer();
  await button(page, 'PERMITIR').click();
  await answerFingerprintDialog(page, 'cancelar');
  await expect(page.getByText('Identidad no verificada')).toBeVisible();
  await close();
  // The offer is still open after the failed check, so the second attempt needs no new sign-in.
  await button(page, 'PERMITIR').click();
  await answerFingerprintDialog(page, 'Usar mi huella');
  await expect(page.getByText('¡Activación exitosa!')).toBeVisible();
  await close();
  await signOut();

  // No password is typed this time. The fingerprint dialog appears only if the activation outlived
  // the sign-out.
  await button(page, 'INICIAR SESIÓN').click();
  await answerFingerprintDialog(page, 'Usar mi huella');
  await expectRoute(page, 'Home');
});

/**
 * Pairs each drawer label with the route it opens. Labels are compared exactly, including
 * capitals: the drawer has "Resultados médicos", the tile on "Home" has "Resultados Médicos".
 */
const entries = [
  ['Plan premium', 'PlanPremium'],
  ['Citas', 'Citas'],
  ['Autorizaciones', 'InicioAutorizaciones'],
  ['Mi Afiliación', 'InicioMiAfiliacion'],
  ['Resultados médicos', 'InicioResultadosMedicos'],
  ['Red de atención', 'RedAtencion'],
  ['Mis Datos', 'MisDatos'],
  ['Mi carné', 'AsociadosMiCarne'],
  ['Certificados', 'InicioCertificados'],
  ['Órdenes médicas', 'InicioConsultaOrdenesMedicas'],
  ['Mis dispositivos seguros', 'DispositivosSeguros'],
  ['Normatividad', 'InicioNormatividad'],
  ['Configuracion App', 'Configuracion'],
  ['Ayuda', 'Ayuda'],
] as const;

// The 14 entries become two tests of seven, which can run in parallel and have a time limit each.
// A new entry falls into the second half.
for (const some of [entries.slice(0, 7), entries.slice(7)]) {
  test(`the drawer opens ${some.map(([label]) => label).join(', ')}`, async ({ page, call }) => {
    // Without the drawer's animation, its entries can be pressed immediately.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await openHome(page, call);
    for (const [label, route] of some) {
      await openDrawer(page);
      await drawer(page).getByRole('button', { name: label, exact: true }).click();
      await expectRoute(page, route);
      // Reloading leads back to "Home" from any screen, so the next entry starts from the same
      // place without knowing how to leave this one.
      await page.reload();
      await expectRoute(page, 'Home');
    }
  });
}

test('the drawer only shows entries that the contracts and remote parameters allow, and works offline', async ({
  page,
  call,
  sandbox,
  context,
}) => {
  sandbox.control.setParameter('MOSTRAR_OPCION_ORDENES_MEDICAS', 'false');
  await rememberSignIn(call);
  const contracts = await call('getObjectFromAsyncStorage', 'contratosLogin');
  // Keeps only the first contract. This happens before the app opens, so that it starts with the
  // shortened list.
  await call('setObjectFromAsyncStorage', 'contratosLogin', contracts.slice(0, 1));
  await page.goto('/');
  await openDrawer(page);
  // Waiting for an entry that stays proves that the drawer is drawn. On an empty drawer, the count
  // of zero below would pass at once.
  await expect(drawer(page).getByText('Certificados')).toBeVisible();
  await expect(drawer(page).getByText(/Mi carné|Órdenes médicas/)).toHaveCount(0);

  await page.keyboard.press('Escape');
  await expect(drawer(page)).toBeHidden();
  await context.setOffline(true);
  await button(page, 'CERRAR').click();
  await openDrawer(page);
  // Opening the drawer offline brings up another "CERRAR" to press. The drawer itself stays open,
  // since the next step uses it.
  await button(page, 'CERRAR').click();
  await drawer(page).getByText('Cerrar sesión').click();
  await expectRoute(page, 'Login');
});

test('selecting another contract updates "Home" and the drawer', async ({ page, call }) => {
  await openHome(page, call);
  await expect(page.getByText('Estado: Habilitado')).toBeVisible();
  await page.getByText('Estado: Habilitado').click();
  await page.getByRole('radio', { name: /Premium/ }).click();
  await expect(page.getByText(/Contrato No\. \d+ - Habilitado/)).toBeVisible();
  // This reads the storage once, without retrying, so it has to follow the check that the screen
  // shows the new contract.
  expect(await call('getObjectFromAsyncStorage', 'contratoSeleccionado')).toMatchObject({ idProduct: '31' });

  await openDrawer(page);
  await expect(drawer(page).getByText(/Contrato No\. \d+ - Habilitado/)).toBeVisible();
});

test('appointments open on the old or the new screen, or a message says why not', async ({ page, call, sandbox }) => {
  for (const [isNew, route] of [
    ['false', 'Citas'],
    ['true', 'Citasnew'],
  ] as const) {
    sandbox.control.setParameter('MOSTRAR_OPCION_CITAS_NUEVO', isNew);
    await openHome(page, call);
    // Until the new parameters load, the app uses the saved ones.
    await expect.poll(() => call('getStringConstants')).toMatchObject({ MOSTRAR_OPCION_CITAS_NUEVO: isNew });
    // A double press must open the screen only once: a single "Volver" below has to lead back to
    // "Home".
    await page.getByRole('button', { name: 'Citas' }).first().dblclick();
    await expectRoute(page, route);
    await expect(page.frameLocator('iframe:visible').getByText('1020304050')).toBeVisible();
    await button(page, 'Volver').click();
    await expectRoute(page, 'Home');
  }

  sandbox.control.setParameter('MOSTRAR_OPCION_CITAS', 'false');
  await page.reload();
  await page.getByRole('tab', { name: 'Citas' }).click();
  await expect(page.getByText('Citas está temporalmente fuera de servicio')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'Home');
});

test('a warning about an expiring password appears once a day', async ({ page, call }) => {
  await registerPhone(call, '1020304103');
  await skipSlides(call);
  await page.goto('/');
  await signIn(page, '1020304103', PASSWORD);
  await expect(page.getByText('expirará en 5 día(s)')).toBeVisible();
  await button(page, 'CANCELAR').click();
  await page.reload();
  await expectRoute(page, 'Home');
  // The check for a hidden warning would also pass on a page that is still loading, so the test
  // first waits for "Home" to be drawn.
  await expect(button(page, 'Abrir menú')).toBeVisible();
  await expect(page.getByText('expirará en')).toBeHidden();
});
