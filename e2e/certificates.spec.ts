/*
 * Orders affiliation, tax and contribution certificates and checks how each one arrives: as a PDF
 * in the browser, or by e-mail with a message on screen. The tests start from openHome, go to the
 * certificates menu and fill in a form through `choose` or a helper of their own. The year
 * constants follow today's date, so the limit between PDF and e-mail moves with the calendar.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openHome, readOpenedPdf } from './steps';

async function openCertificates(page: Page) {
  await button(page, 'Certificados').click();
  await expectRoute(page, 'InicioCertificados');
}

/**
 * Callers anchor the pattern to the label, as in /^Año/. The field is then found even if more text
 * follows the label, so it can be opened again to change an earlier choice.
 */
async function choose(page: Page, field: RegExp, choice: string) {
  await button(page, field).click();
  await button(page, choice).click();
}

/**
 * In 2026, for example, RECENT is '2024' and OLD is '2023', one year on each side of the limit.
 */
const thisYear = new Date().getFullYear();
/** Certificates from up to two years ago open as a PDF. Older ones are sent by e-mail. */
const RECENT = String(thisYear - 2);
const OLD = String(thisYear - 3);

test('affiliation certificates are sent by e-mail, or open as a PDF for a premium contract', async ({ page, call }) => {
  await openHome(page, call);
  await openCertificates(page);

  const subjects = ['Titular del contrato', 'Todos los usuarios del contrato', 'Un usuario específico del contrato'];
  const order = async (subject: string) => {
    await page.getByRole('radio', { name: subject }).click();
    // The third subject takes two more steps, because the member still has to pick the person.
    if (subject !== subjects[2]) return;
    await button(page, 'CONTINUAR').click();
    await page.getByRole('radio', { name: /Santiago/ }).click();
  };
  await button(page, 'Certificado de afiliación').click();
  for (const subject of subjects) {
    await order(subject);
    await button(page, 'GENERAR').click();
    await expect(page.getByText('carolina.diaz@arvelia.example')).toBeVisible();
    await button(page, 'CERRAR').click();
  }

  await button(page, 'Cerrar').click();
  await button(page, /Cambiar de contrato/).click();
  await page.getByRole('radio', { name: /Premium/ }).click();
  await button(page, 'Certificado de afiliación').click();
  // Names and subjects are paired by position: index 0 is the holder, 1 is all users and 2 is the
  // user picked in `order`. Reordering one list without the other breaks the test.
  for (const [index, name] of ['CAROLINA', 'ANDRES', 'SANTIAGO'].entries()) {
    await order(subjects[index]!);
    expect(await readOpenedPdf(page, () => button(page, 'GENERAR').click())).toContain(name);
  }
});

test('recent tax certificates open as a PDF, and older ones are sent by e-mail', async ({ page, call }) => {
  await openHome(page, call);
  await openCertificates(page);
  await button(page, 'Certificado tributario').click();

  // Returns the download button without pressing it, because the callers differ: the recent year
  // is clicked inside readOpenedPdf, the old one directly, with no PDF to wait for.
  const order = async (year: string) => {
    await choose(page, /^Año/, year);
    await button(page, 'CONSULTAR').click();
    return button(page, /^Descargar/);
  };
  const recent = await order(RECENT);
  const document = await readOpenedPdf(page, () => recent.click());
  expect(document).toContain('CAROLINA ISABEL DIAZ LOPEZ');
  expect(document).toContain(RECENT);

  await button(page, 'Volver').click();
  await (await order(OLD)).click();
  await expect(page.getByText('Tu documento se ha enviado correctamente')).toBeVisible();
});

test('if there is no tax data, a message shows the number to call', async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304119' });
  await openCertificates(page);
  await button(page, 'Certificado tributario').click();
  // One contract ended in 2017, and there are no tax certificates before 2018, so a message appears first.
  await button(page, 'ACEPTAR').click();
  await choose(page, /^Año/, RECENT);
  await button(page, 'CONSULTAR').click();
  await button(page, /^Descargar/).click();
  // The link shows the short number, but dials it with 601 in front.
  await expect(page.getByRole('link', { name: '5550103' })).toHaveAttribute('href', 'tel:6015550103');
});

test('contribution certificates cover a year and an employer, and paid-up certificates a range of months', async ({
  page,
  call,
}) => {
  await openHome(page, call);
  await openCertificates(page);
  await button(page, 'Certificado de aportes o paz y salvo').click();
  const generate = () => readOpenedPdf(page, () => button(page, 'GENERAR').click());

  await choose(page, /^Tipo Cotizante/, 'Dependiente');
  await choose(page, /^Año/, RECENT);
  expect(await generate()).toContain('CAROLINA ISABEL DIAZ LOPEZ');
  await choose(page, /^Empleador/, 'COLEGIO LOS ALMENDROS');
  await choose(page, /^Año/, '2019');
  await button(page, 'GENERAR').click();
  await expect(page.getByText('Tu certificado ha sido enviado exitosamente')).toBeVisible();
  await button(page, 'ACEPTAR').click();

  await choose(page, /^Tipo Cotizante/, 'Independiente');
  await choose(page, /^Certificado/, 'Paz y Salvo');
  // Counts back from the month in which the picker opens, so the picker has to open on the current
  // month for `monthsBack` to be right.
  const pickFirstDay = async (field: RegExp, monthsBack: number) => {
    await button(page, field).click();
    for (let month = 0; month < monthsBack; month++) await button(page, 'Mes anterior').click();
    // The space before the 1 keeps out days such as 11, 21 and 31.
    await button(page, / 1 de /)
      .first()
      .click();
    await button(page, 'Confirmar').click();
  };
  await pickFirstDay(/^Periodo inicio/, 2);
  await pickFirstDay(/^Periodo fin/, 0);
  const start = new Date();
  // Setting the day to 1 in the same call avoids an overflow: from 30 April, two months back would
  // be 30 February, which rolls over into March. In January, month -2 becomes November of the year
  // before.
  start.setMonth(start.getMonth() - 2, 1);
  // The Swedish format is year-month-day in local time, so 1 February 2025 gives '2025-02-01' and
  // then '2025-02'.
  const month = start.toLocaleDateString('sv-SE').slice(0, 7);
  expect(await generate()).toContain(`Desde ${month}-`);
});
