/*
 * Checks what the premium plan screen offers to different members, and follows each offer to its
 * end: invoices, payment pages and a request for an adviser. `openPremium` goes there through the
 * drawer, and `entries` lists the offers, whose number and order depend on the member and the
 * selected contract. The form for an adviser runs once for each kind of insurance.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openHome } from './steps';

/**
 * "Pag" covers both "Pago" and "Pagar". Comparing this with a list also checks the number and
 * order of the buttons, so an extra offer with one of these beginnings fails the test.
 */
const entries = (page: Page) => page.getByRole('button', { name: /^(Conoce|Pag|Consultar)/ });

async function openPremium(page: Page) {
  await button(page, 'Abrir menú').click();
  await button(page.getByRole('dialog', { name: 'Menú' }), 'Plan premium').click();
  await expectRoute(page, 'PlanPremium');
}

/**
 * Playwright evens out white space for strings but not for regular expressions, so `\s+` has to
 * allow for a line break.
 */
const INFORMATION = /^Conoce Plan Premium\s+y afíliate$/;

test('a holder can pay, and sees invoices if the premium contract is selected', async ({ page, call }) => {
  await openHome(page, call);
  await openPremium(page);
  await expect(entries(page)).toHaveText([INFORMATION, 'Pago contrato nuevo', 'Pagar factura']);
  await page.getByText('Estado: Habilitado').click();
  await page.getByRole('radio', { name: /Premium/ }).click();
  await expect(entries(page)).toHaveText([INFORMATION, 'Pago contrato nuevo', 'Pagar factura', 'Consultar factura']);

  await button(page, 'Consultar factura').click();
  await expectRoute(page, 'ConsultarFactura');
  await expect(page.getByText('Plan Premium Familiar')).toBeVisible();
  // Starts listening before the press and is awaited after it. Otherwise, a window that opens
  // quickly could be missed.
  const opened = page.waitForEvent('popup');
  await button(page, 'Descargar, Plan Premium Familiar, Contrato No. 80500600').click();
  expect((await opened).url()).toMatch(/^blob:/);
  await button(page, 'Volver').click();

  for (const [channel, text] of [
    ['Aval Pay', 'Portal de pagos Aval'],
    ['PSE', 'Pagos PSE'],
  ] as const) {
    await button(page, 'Pagar factura').click();
    await button(page, channel).click();
    await expectRoute(page, 'WebPagarFactura');
    await expect(page.frameLocator('iframe:visible').getByRole('heading', { name: text })).toBeVisible();
    // Going back from the payment page returns to the choice of channel. That has to be closed as
    // well, so that the next round finds "Pagar factura" again.
    await page.goBack();
    await expectRoute(page, 'PagarFacturaP');
    await button(page, 'Cerrar').click();
  }

  await button(page, 'Pago contrato nuevo').click();
  await expectRoute(page, 'MiPrimerPago');
  await expect(page.frameLocator('iframe:visible').getByRole('heading', { name: 'Pagos PSE' })).toBeVisible();
});

test('a beneficiary does not see the invoices', async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304114' });
  await openPremium(page);
  await page.getByText('Estado: Habilitado').click();
  await page.getByRole('radio', { name: /Premium/ }).click();
  await button(page, 'Consultar factura').click();
  // The button is there for a beneficiary too, but it leads to a form instead of the list of
  // invoices.
  await expectRoute(page, 'FormularioConsultarFactura');
  await page.goBack();
  await expectRoute(page, 'PlanPremium');
});

for (const [regime, documentNumber, offered] of [
  ['contributory', '1020304107', [INFORMATION, 'Pago contrato nuevo']],
  ['subsidised', '1020304117', ['Conoce Plan Premium']],
] as const) {
  test(`an EPS member with ${regime} insurance requests an adviser`, async ({ page, call }) => {
    await openHome(page, call, { documentNumber });
    await openPremium(page);
    // `toHaveText` takes no read-only list, hence the copy.
    await expect(entries(page)).toHaveText([...offered]);

    await entries(page).first().click();
    await expectRoute(page, 'ConocePlanPremium');
    const title = await page.getByRole('heading', { level: 1 }).textContent();
    await button(page, 'CONTACTAR ASESOR').click();
    // Leaves the form once and opens it again, to show that going back returns to the same
    // information page.
    await button(page, 'Volver').click();
    await expect(page.getByRole('heading', { level: 1, name: title! })).toBeVisible();
    await button(page, 'CONTACTAR ASESOR').click();

    await expect(page.getByRole('button', { name: 'Ciudad BOGOTA D.C.' })).toBeVisible();
    // A new department empties the city that was filled in. Together with the short phone number
    // and the address without a domain ending, this gives the three errors below in one attempt.
    await page.getByRole('button', { name: 'Departamento' }).click();
    await page.getByRole('radio', { name: 'ANTIOQUIA' }).click();
    await page.getByLabel('Celular').fill('30055');
    await page.getByLabel('Correo electrónico').fill('ana@arvelia');
    await button(page, 'ENVIAR').click();
    for (const error of ['Campo requerido.', 'caracteres es menor', 'formato de correo']) {
      await expect(page.getByText(error)).toBeVisible();
    }

    await page.getByRole('button', { name: 'Ciudad' }).click();
    await page.getByRole('radio', { name: 'MEDELLIN' }).click();
    await page.getByLabel('Celular').fill('3005550199');
    await page.getByLabel('Correo electrónico').fill('ana@arvelia.example');
    // A double press must still end in one confirmation, which a single "ACEPTAR" closes.
    await button(page, 'ENVIAR').dblclick();
    await expect(page.getByText('Gracias por tu solicitud')).toBeVisible();
    await button(page, 'ACEPTAR').click();
    await expectRoute(page, 'PlanPremium');
  });
}
