/*
 * Follows members through their affiliation, their arrears and their member cards in the browser.
 * Each test opens the home page as one member, the default one or the one with the given document
 * number, and then moves by visible names while checking the route after most moves. Several tests
 * also go back, to show that earlier pages and selections are still there.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openFromDrawer, openHome, readOpenedPdf } from './steps';

async function openAffiliation(page: Page) {
  // The tab is pressed from the home page, so `openHome` has to come first.
  await page.getByRole('tab', { name: 'Mi Afiliación' }).click();
  await expectRoute(page, 'InicioMiAfiliacion');
}

test('a member sees her employers, calls her medical centre and opens its map', async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304109' });
  await openAffiliation(page);
  await button(page, 'Consulta afiliación').click();
  await expectRoute(page, 'ConsultaMiAfiliacion');
  await page.getByRole('button', { name: 'NIT 900555011' }).click();
  await expect(page.getByText('COLEGIO LOS ALMENDROS')).toBeVisible();

  await button(page, 'LLAMAR').first().click();
  // The dialog tells which number would be dialled, so the call can be checked without leaving the
  // page. It must be closed before the page behind it can be used.
  const dialler = page.getByRole('dialog', { name: 'Tu teléfono abriría el marcador' });
  await expect(dialler).toContainText('6015550131');
  await button(dialler, 'Cerrar').click();

  // More than one centre can have this button, and a click on several matches would fail, hence
  // `first()`. The image checked below belongs to that first centre.
  await button(page, 'VER MAPA').first().click();
  await expectRoute(page, 'Map');
  // The map's location question has to be answered before the map is checked.
  await button(page, 'Permitir').click();
  await expect(page.getByRole('img', { name: 'CENTRO MEDICO CHAPINERO' })).toBeVisible();
  await button(page, 'Volver').click();
  await expectRoute(page, 'ConsultaMiAfiliacion');
  await expect(page.getByText('COLEGIO LOS ALMENDROS')).toBeVisible();
});

test("a mother sees her son's affiliation and data, whichever contract is selected", async ({ page, call }) => {
  await openHome(page, call);
  await openAffiliation(page);
  // The first pass keeps the contract that is selected at the start and the second changes to
  // Premium. Everything after the change must be the same for both, except for the arrears button.
  for (const isPremium of [false, true]) {
    if (isPremium) {
      await page.getByText('Estado: Habilitado').click();
      await page.getByRole('radio', { name: /Premium/ }).click();
    }
    // Expects one button in the first pass and none with Premium. An explicit count of 0 also
    // fails if the button is merely shown in the wrong pass.
    await expect(button(page, 'Consulta periodos en mora')).toHaveCount(isPremium ? 0 : 1);
    await button(page, 'Consulta afiliación').click();
    await expect(page.getByRole('button', { name: /Carolina.* Titular$/ })).toBeVisible();
    await page.getByRole('button', { name: /Santiago.* Beneficiario Hijo/ }).click();
    await expectRoute(page, 'ConsultaMiAfiliacion');
    await expect(page.getByText('CENTRO ODONTOLOGICO USAQUEN')).toBeVisible();
    // The son's category, not his mother's.
    await expect(page.getByText('A', { exact: true })).toBeVisible();
    await button(page, 'VER DATOS BENEFICIARIO').click();
    await expect(page.getByText('CALLE 100 # 15 - 20')).toBeVisible();
    // Two steps back, from the data to the affiliation and from there to the first page, where the
    // next pass can change the contract.
    await button(page, 'Volver').click();
    await expectRoute(page, 'ConsultaMiAfiliacion');
    await button(page, 'Volver').click();
    await expectRoute(page, 'InicioMiAfiliacion');
  }
});

test('arrears are listed by employer, and a member who pays for a contract but is not covered has no access', async ({
  page,
  call,
}) => {
  await openHome(page, call, { documentNumber: '1020304109' });
  await openAffiliation(page);
  await button(page, 'Consulta periodos en mora').click();
  // Matches only texts that consist of a month and a year, two digits, a slash and four digits. A
  // locator is evaluated each time it is used, so the same one finds 0 periods before the list is
  // opened and 3 after.
  const periods = page.getByText(/^\d\d\/\d{4}$/);
  await expect(page.getByText('PANADERIA EL TRIGAL SAS')).toBeVisible();
  await expect(periods).toHaveCount(0);
  // The employers start collapsed; only the last one is opened, so the 3 periods are all its own.
  await button(page, 'Ver periodos en mora').last().click();
  await expect(periods).toHaveCount(3);
  await button(page, 'Volver').click();
  await expectRoute(page, 'InicioMiAfiliacion');

  // Continues as a second member, who is refused as soon as the area opens and is sent home on
  // accepting the message.
  await openHome(page, call, { documentNumber: '1020304115' });
  await openAffiliation(page);
  await expect(page.getByText('no tiene permisos')).toBeVisible();
  await button(page, 'ACEPTAR').click();
  await expectRoute(page, 'Home');
});

/**
 * Counts cards by the start of their alternative text, so the person's name does not matter.
 */
const cards = (page: Page) => page.getByAltText(/^Carné de /);

test('a holder sees the member cards of the selected people and downloads them as a PDF', async ({ page, call }) => {
  await openHome(page, call);
  await openFromDrawer(page, 'Mi carné');
  await page.getByRole('checkbox', { name: /Santiago/ }).click();
  await page.getByRole('checkbox', { name: /Carolina/ }).click();
  await button(page, 'VER CARNÉ').click();
  await expect(cards(page)).toHaveCount(2);
  await expect(cards(page).first()).toHaveAttribute('alt', 'Carné de Santiago Moreno Diaz');

  // The press is handed over as a function, so the helper can run it at the moment it is ready for
  // the PDF.
  const document = await readOpenedPdf(page, () => button(page, 'DESCARGAR').click());
  expect(document).toContain('SANTIAGO MORENO DIAZ');
  await button(page, 'Volver').click();
  // Both people must still be ticked after returning from the cards.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
});

test('a beneficiary sees her card immediately, and the holder of two contracts chooses one first', async ({
  page,
  call,
}) => {
  await openHome(page, call, { documentNumber: '1020304114' });
  await openFromDrawer(page, 'Mi carné');
  // The card is there without any choice of contract or person.
  await expect(cards(page)).toHaveCount(1);
  await button(page, 'Volver').click();
  await expectRoute(page, 'Home');

  await openHome(page, call, { documentNumber: '1020304118' });
  await openFromDrawer(page, 'Mi carné');
  await page.getByRole('button', { name: /80500601/ }).click();
  await expect(cards(page)).toHaveCount(1);
  // One step back from the card leads to the contracts, where the other one is pressed next. That
  // contract opens the list of people instead of a card.
  await button(page, 'Volver').click();
  await page.getByRole('button', { name: /80500600/ }).click();
  await expectRoute(page, 'AsociadosMiCarne');
  // Coming from the list of people, the first step back is the choice of contract and the second
  // is the home page.
  for (const route of ['InicioMiCarne', 'Home']) {
    await button(page, 'Volver').click();
    await expectRoute(page, route);
  }
});
