/*
 * Checks medical orders and lab results: who may be chosen, what the lists contain, how the day
 * filter and the pages behave, and what appears when there are no records. The tests take a date
 * from an entry's label with `dayOf` and pass it to `showOnly`, so they don't depend on fixed
 * dates. `encounters` and `results` are locators that are looked up again at each use, so the same
 * call shows the list before and after filtering. Documents are checked by the tab they open.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openFromDrawer, openHome } from './steps';

/**
 * Takes a date such as 05/11/2024 and sets it as both the start and the end of the filter, which
 * leaves a single day. The date must not be in a later month than today, because the loop can only
 * go back.
 */
async function showOnly(page: Page, date: string) {
  // Converting to numbers also drops leading zeros, so '05' becomes 5, as the day buttons need.
  const [day, month, year] = date.split('/').map(Number) as [number, number, number];
  // Counts months from year 0, so that a difference also works across years. In March 2025 this is
  // 2025 * 12 + 3 = 24303. November 2024 is 24299, so the picker goes back 4 months.
  const monthsNow = new Date().getFullYear() * 12 + new Date().getMonth() + 1;
  const monthName = new Date(year, month - 1).toLocaleString('es', { month: 'long' });
  await button(page, 'Filtro').click();
  for (const field of [/Fecha inicio/, /Fecha fin/]) {
    await page.getByRole('button', { name: field }).click();
    for (let count = 0; count < monthsNow - (year * 12 + month); count++) await button(page, 'Mes anterior').click();
    // The space before the day keeps 5 from matching 15 or 25, and the year at the end rules out
    // the same day in another year.
    await page.getByRole('button', { name: new RegExp(` ${day} de ${monthName} de ${year}$`, 'i') }).click();
    await button(page, 'Confirmar').click();
  }
  await button(page, 'FILTRAR').click();
}

async function expectDocument(page: Page, name: RegExp) {
  // Start waiting before the click, or the new tab could open before anything listens for it.
  const tab = page.context().waitForEvent('page');
  await page.getByRole('button', { name }).first().click();
  expect((await tab).url()).toMatch(/^blob:/);
  // The document's tab has come to the front, and the next steps need the app's page there again.
  await page.bringToFront();
}

const encounters = (page: Page) => page.getByRole('button', { name: /^CONSULTAR/ });
const results = (page: Page) => page.getByRole('button', { name: /^Descargar/ });
/**
 * Takes the first dd/mm/yyyy in the entry's accessible label. If the label has no date, this
 * throws and the test fails here.
 */
const dayOf = async (entry: ReturnType<typeof encounters>) =>
  /\d\d\/\d\d\/\d{4}/.exec((await entry.getAttribute('aria-label'))!)![0];

test("a mother filters her son's medical orders by day, and then sees all of her own", async ({ page, call }) => {
  await openHome(page, call);
  await openFromDrawer(page, 'Órdenes médicas');
  await page.getByRole('button', { name: /Santiago/ }).click();
  await expectRoute(page, 'AtencionBeneficiario');
  // Read the day before filtering, while the second entry is still in the list. The count of 1
  // below also requires that no other entry has the same day.
  const day = await dayOf(encounters(page).nth(1));
  await showOnly(page, day);
  await expect(encounters(page)).toHaveCount(1);

  await encounters(page).click();
  await expect(page.getByText(`${day} 14:30`)).toBeVisible();
  // The name can also be in the page where it isn't visible, and without the filter several
  // matches would make this check fail.
  await expect(page.getByText('Santiago Moreno Diaz').filter({ visible: true })).toBeVisible();
  await expectDocument(page, /^Descargar, RADIOGRAFIA/);
  await button(page, 'Volver').click();
  // The filter has to survive opening an order and coming back.
  await expect(button(page, `Quitar filtro ${day} - ${day}`)).toBeVisible();
  await expect(encounters(page)).toHaveCount(1);

  await button(page, 'Volver').click();
  await page.getByRole('button', { name: /Carolina/ }).click();
  // A second entry shows that the son's one-day filter isn't applied to his mother's list.
  await expect(encounters(page).nth(1)).toBeVisible();
  await expect(page.getByText('Santiago')).toBeHidden();
  await expect(page.getByRole('button', { name: /^Quitar filtro/ })).toBeHidden();
});

test("a mother opens her son's lab results and her own, turns the pages and filters by day", async ({ page, call }) => {
  await openHome(page, call);
  await openFromDrawer(page, 'Resultados médicos');
  await button(page, 'Laboratorios').click();
  for (const name of ['Santiago Moreno Diaz', 'Carolina Isabel Diaz Lopez']) {
    await page.getByRole('button', { name }).click();
    await expectRoute(page, 'Laboratorios');
    await expect(page.getByText(name).filter({ visible: true })).toHaveCount(1);
    await expect(results(page)).toHaveCount(10);
    // The insurer sends an empty `modulo` for the third result. Its document still opens.
    await expectDocument(page, new RegExp(`${await dayOf(results(page).nth(2))}$`));

    // This day comes from page 1, but the filter is set on page 2. Finding one result shows that
    // the filter covers the whole list of 10 + 2 results, not just the current page.
    const day = await dayOf(results(page).nth(1));
    await button(page, 'Página 2').scrollIntoViewIfNeeded();
    await expect(page.getByText(name).last()).toBeInViewport();
    await button(page, 'Página 2').click();
    await expect(results(page)).toHaveCount(2);
    await showOnly(page, day);
    await expect(results(page)).toHaveCount(1);
    await button(page, `Quitar filtro ${day} - ${day}`).click();
    // Ten results again means that removing the filter leads back to the first page, not to the
    // second with its 2.
    await expect(results(page)).toHaveCount(10);
    await button(page, 'Volver').click();
    await expectRoute(page, 'ListaBeneficiariosResultadosMedicos');
  }
});

test("a daughter in her mother's contract only sees her own records", async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304114' });
  await openFromDrawer(page, 'Órdenes médicas');
  // No person is picked here: the menu leads straight to her own orders, and going back leads to
  // Home instead of a list of people.
  await expectRoute(page, 'AtencionBeneficiario');
  await expect(page.getByText('Valentina Rojas Pardo')).toBeVisible();
  await expect(encounters(page).first()).toBeVisible();
  await button(page, 'Volver').click();
  await expectRoute(page, 'Home');

  await openFromDrawer(page, 'Resultados médicos');
  await button(page, 'Laboratorios').click();
  await expectRoute(page, 'Laboratorios');
  await expect(page.getByText('Valentina Rojas Pardo')).toBeVisible();
  await expect(results(page)).toHaveCount(10);
});

test('if there are no records, a message says so, and closing it returns to the previous screen', async ({
  page,
  call,
  sandbox,
}) => {
  // Both answers are set before the app opens, so neither list can load with records first.
  sandbox.control.fail('obtenerOrdenesMedicas', { empty: true });
  sandbox.control.fail('obtenerLaboratorios', { empty: true });
  await openHome(page, call);
  await openFromDrawer(page, 'Órdenes médicas');
  await page.getByRole('button', { name: /Santiago/ }).click();
  await expect(page.getByText('no tiene atenciones relacionadas en los últimos 12 meses.')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'InicioConsultaOrdenesMedicas');
  await button(page, 'Volver').click();
  await expectRoute(page, 'Home');

  await openFromDrawer(page, 'Resultados médicos');
  await button(page, 'Laboratorios').click();
  await page.getByRole('button', { name: /Santiago/ }).click();
  await expect(page.getByText('No hay resultados en los últimos dos (2) años.')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'ListaBeneficiariosResultadosMedicos');
});
