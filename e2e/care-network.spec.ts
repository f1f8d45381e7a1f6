/*
 * Searches offices and medical centres, opens their details, photos and maps, and looks up the
 * centres assigned to a member. The location is denied for all tests, so places are chosen by
 * department and city with the helpers. Several tests leave a page by different buttons, because
 * the way back depends on where the page was opened from.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openHome } from './steps';

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // Set before the page's scripts run, so the maps open without a permission dialog to answer.
    window.standInAnswers = { location: 'denied' };
  }),
);

const openMenu = (page: Page) => page.getByRole('button', { name: 'Red de atención' }).first().click();

async function choose(page: Page, field: string, choice: string) {
  // Only the start of the name is compared, so a value shown after the label does no harm. `field`
  // goes into the pattern unescaped, so it must not contain characters with a special meaning
  // there.
  await page.getByRole('button', { name: new RegExp(`^${field}`) }).click();
  await page.getByRole('radio', { name: choice, exact: true }).click();
}

async function chooseBogota(page: Page) {
  await choose(page, 'Departamento', 'BOGOTA D.C.');
  // This department's only city has the same name and is selected automatically, so the name appears twice.
  await expect(page.getByText('BOGOTA D.C.')).toHaveCount(2);
}

// Both entries share the same steps and differ only in the routes of their list and details.
for (const [entry, list, detail] of [
  ['Oficinas', 'ListadoOficinas', 'DetalleOficina'],
  ['Centro Médicos', 'ListadoCentrosMedicos', 'DetalleCentroMedico'],
] as const) {
  test(`"${entry}" opens a list, details and a map, and returns to the same page of the list`, async ({
    page,
    call,
    sandbox,
  }) => {
    await openHome(page, call);
    await openMenu(page);
    // The search begins with expired tokens. No sign-in follows, so the app has to renew them
    // unnoticed.
    sandbox.control.expireTokens();
    await button(page, entry).click();
    await chooseBogota(page);
    await button(page, 'BUSCAR').click();
    await expectRoute(page, list);

    // Page 3 holds a single result. That makes its heading and its button unique, and its name can
    // later tell this page from the others.
    await button(page, 'Página 3').click();
    await expect(button(page, 'VER DETALLE')).toHaveCount(1);
    const name = await page.getByRole('heading', { level: 2 }).innerText();
    await button(page, 'VER DETALLE').click();
    await expectRoute(page, detail);
    // One pattern serves both kinds of place: an office shows the first title, a medical centre
    // the second.
    await expect(page.getByText(/^(AFILIACIONES|MEDICINA GENERAL):$/)).toBeVisible();
    await button(page, 'VER MAPA').click();
    await expectRoute(page, 'Map');
    await expect(page.getByRole('img', { name, exact: true })).toBeVisible();

    await button(page, 'Volver').click();
    await expectRoute(page, detail);
    // Uses the browser's back instead of the button. Finding the name again proves that the list
    // has returned to page 3 and not to page 1.
    await page.goBack();
    await expectRoute(page, list);
    await expect(page.getByText(name)).toBeVisible();
    await button(page, 'Cerrar').click();
    await expectRoute(page, 'RedAtencion');
  });
}

test('offices can be searched by service, and a message appears if a place has none', async ({ page, call }) => {
  await openHome(page, call);
  await openMenu(page);
  await button(page, 'Oficinas').click();
  const expectNoResults = async () => {
    await expect(page.getByText(/^No hay resultados disponibles/)).toBeVisible();
    await button(page, 'CERRAR').click();
  };
  // Here the message appears right after the department is chosen; in the next one, only after the
  // city.
  await choose(page, 'Departamento', 'GUAINIA');
  await expectNoResults();
  await choose(page, 'Departamento', 'ANTIOQUIA');
  await choose(page, 'Ciudad', 'ENVIGADO');
  await expectNoResults();

  await chooseBogota(page);
  await choose(page, 'Tipo de Servicio', 'ÓRDENES DE MEDICAMENTOS');
  await button(page, 'BUSCAR').click();
  await expectRoute(page, 'ListadoOficinas');
  // The service narrows the search to one office, so the photo below can be found by that office's
  // name.
  await expect(button(page, 'VER DETALLE')).toHaveCount(1);
  await button(page, 'Foto de OFICINA TEUSAQUILLO').click();
  const photo = page.getByRole('dialog', { name: 'Foto de OFICINA TEUSAQUILLO' });
  await expect(photo.getByAltText('OFICINA TEUSAQUILLO')).toBeVisible();
  // A press outside the photo closes it, but not right after it has opened, when it could be part of a double tap.
  await expect(async () => {
    // Repeated by `toPass` until the photo is gone. Each attempt waits at most 1000 ms, so an
    // ignored click is soon followed by another.
    await page.mouse.click(100, 100);
    await expect(photo).toBeHidden({ timeout: 1000 });
  }).toPass();
});

test('the pharmacies of both networks open in a new tab', async ({ page, call }) => {
  await openHome(page, call);
  await openMenu(page);
  for (const name of ['Red Farmacias PBS', 'Red Farmacias no PBS']) {
    // The wait starts before the press and is awaited after it; otherwise a tab that opens quickly
    // could be missed.
    const opened = page.context().waitForEvent('page');
    await button(page, name).click();
    expect((await opened).url()).toMatch(/pharmacies\.pdf$/);
    // The new tab has come to the front, and the next button is in the first one.
    await page.bringToFront();
  }
  await expectRoute(page, 'RedAtencion');
});

test('members see their assigned medical centres, or a message if there are none', async ({ page, call }) => {
  // After the number and the text, a row lists the centres expected. The second member has two
  // with the same name, and both must be shown.
  for (const [documentNumber, text, ...centres] of [
    ['1020304050', 'Titular', 'CENTRO MEDICO CHAPINERO', 'CENTRO ODONTOLOGICO USAQUEN'],
    ['1020304116', 'Titular', 'CENTRO DE SALUD LAURELES', 'CENTRO DE SALUD LAURELES'],
    ['1020304117', /^No hay resultados disponibles/],
    ['1020304115', /no tiene permisos/],
  ] as const) {
    await openHome(page, call, { documentNumber });
    await page.getByRole('button', { name: /^Mi centro médico/ }).click();
    await expectRoute(page, 'MiCentroMedicoYOdontologico');
    await expect(page.getByText(text)).toBeVisible();
    // Compares number, order and text of the headings. For the last two members the list is empty,
    // which requires that there are none.
    await expect(page.getByRole('heading', { level: 3 })).toHaveText([...centres]);
  }
});

test('the medical centres and their map return to "Mi Afiliación" if they were opened from there', async ({
  page,
  call,
}) => {
  await openHome(page, call);
  const openCentres = async () => {
    await page.getByRole('tab', { name: 'Mi Afiliación' }).click();
    await button(page, 'Mi centro médico y odontológico').click();
    await expectRoute(page, 'MiCentroMedicoYOdontologico');
  };
  await openCentres();
  await button(page, 'Volver').click();
  await expectRoute(page, 'InicioMiAfiliacion');
  // Leaves the area, so the second visit starts from the home page like the first.
  await page.getByRole('tab', { name: 'Inicio' }).click();

  await openCentres();
  await button(page, 'VER MAPA').first().click();
  await expectRoute(page, 'Map');
  // Close on the map skips the list of centres and must return to the tab it came from, not to the
  // care network.
  await button(page, 'Cerrar').click();
  await expectRoute(page, 'InicioMiAfiliacion');
});
