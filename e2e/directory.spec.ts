/*
 * Searches the medical directory by service, specialty or institution, and follows a result
 * through its details, likes, calls, map and error report. `openDirectory` fixes the answer to the
 * location request and opens the form, and the small locators below it read or fill in that form.
 * The location decides the city at the start: the member's own if access is granted, the
 * contract's if it is denied or the lookup fails. The last test covers a contract without access
 * to the directory.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openHome } from './steps';

type Answer = 'granted' | 'denied';

async function openDirectory(page: Page, call: Parameters<typeof openHome>[1], location: Answer, member = {}) {
  // Init scripts run before the page's own scripts, so the answer is in place when the app asks
  // for the location. This has to come before openHome, which loads the page. The value is passed
  // as an argument because the function runs in the browser and can't see this scope.
  await page.addInitScript((answer) => {
    window.standInAnswers = { location: answer };
  }, location);
  await openHome(page, call, member);
  await button(page, 'Red de atención').click();
  await button(page, 'Directorio Médico').click();
}

/** The accessible name is the label, followed by the selected value. */
const field = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label}`) });

/**
 * Without `exact`, a name also matches longer names that contain it, in any case.
 */
const option = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

async function choose(page: Page, label: string, name: string) {
  await field(page, label).click();
  await option(page, name).click();
}

const byService = (page: Page) => option(page, 'Servicio y especialidades').click();

/**
 * On the result list, each provider's name is a level 2 heading, so counting headings counts the
 * results on the page.
 */
const names = (page: Page) => page.getByRole('heading', { level: 2 });

test('a member finds a specialist, likes her, calls her, opens the map and reports wrong data', async ({
  page,
  call,
}) => {
  await openDirectory(page, call, 'granted');
  await byService(page);
  await choose(page, 'Servicio', 'CONSULTA EXTERNA');
  await choose(page, 'Especialidad', 'CARDIOLOGIA');
  await button(page, 'BUSCAR').click();

  await expectRoute(page, 'ListadoPrestadoresServicios');
  await expect(names(page)).toHaveCount(6);
  await button(page, 'Página siguiente').click();
  // Turning the page has to bring the top of the new list into view.
  await expect(names(page).first()).toBeInViewport();
  await button(page, 'Última página').click();
  await expect(names(page)).toHaveText(['OLGA BEATRIZ SALAZAR MEJIA', 'RICARDO ALBERTO SUAREZ PEÑA']);
  await button(page, 'Primera página').click();

  // The locator is resolved at each use, so `like` is the first switch on whichever screen is
  // showing: the first result in the list, then the same provider in the details. The count goes
  // from 7 to 8 and back to 7, and the list has to agree with the details at the end.
  const like = page.getByRole('switch').first();
  await expect(like).toHaveText('7 Me gusta');
  await like.click();
  await expect(like).toHaveText('8 Me gusta');
  await button(page, 'VER DETALLE').first().click();
  await expectRoute(page, 'DetallePrestador');
  await expect(page.getByText('Atiende con cita previa.\nLleva los exámenes que tengas.')).toBeVisible();
  await expect(like).toBeChecked();
  await like.click();
  await expect(like).toHaveText('7 Me gusta');

  await button(page, 'MEDICINA GENERAL').click();
  await expectRoute(page, 'DetalleEspecialidad');
  await button(page, 'LLAMAR').first().click();
  const dialler = page.getByRole('dialog', { name: 'Tu teléfono abriría el marcador' });
  await expect(dialler.getByText('6015550131', { exact: true })).toBeVisible();
  // Searching inside the dialog avoids a 'Cerrar' button elsewhere on the page.
  await button(dialler, 'Cerrar').click();
  await button(page, 'VER MAPA').click();
  await expectRoute(page, 'Map');
  await expect(page.getByRole('img', { name: 'ADRIANA MARIA BELTRAN OCAMPO' })).toBeVisible();
  await page.goBack();

  await button(page, 'REPORTAR INFORMACIÓN ERRÓNEA').click();
  await button(page, 'ENVIAR').click();
  await expect(page.getByText('Selecciona por lo menos una opción')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Especialidad' }).click();
  await page.getByRole('checkbox', { name: 'Teléfono' }).click();
  // Sending fails while offline. After the error is closed, the report is sent again without
  // ticking the boxes a second time, so the form has to keep them.
  await page.context().setOffline(true);
  await button(page, 'ENVIAR').click();
  await button(page, 'CERRAR').click();
  await page.context().setOffline(false);
  await button(page, 'ENVIAR').click();
  await expect(page.getByText('Envío correcto')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expect(page.getByText('Envío correcto')).toBeHidden();

  // Goes back through the screens in the reverse of the order in which they were opened.
  for (const screen of ['DetallePrestador', 'ListadoPrestadoresServicios']) {
    await page.goBack();
    await expectRoute(page, screen);
  }
  await expect(like).toHaveText('7 Me gusta');
  await expect(like).not.toBeChecked();
});

test('the search starts in the city where the member is, and each city has its own services', async ({
  page,
  call,
  sandbox,
}) => {
  const component = { long_name: 'Medellín', types: ['locality', 'political'] };
  // Despite its name, `fail` here supplies a complete answer. The geocoder's 'Medellín' has to
  // match the form's 'MEDELLIN', which differs in case and accent.
  sandbox.control.fail('geocoding', { body: { results: [{ address_components: [component] }] } });
  // Geocoding can time out on a busy machine. The form then shows the contract's city, so try again.
  await expect(async () => {
    // The whole opening is repeated on each try, because the city is looked up when the form
    // opens.
    await openDirectory(page, call, 'granted');
    await expect(field(page, 'Ciudad')).toContainText('MEDELLIN');
  }).toPass();
  await byService(page);
  await choose(page, 'Servicio', 'TERAPIA FISICA');

  await choose(page, 'Ciudad', 'BOGOTA D.C.');
  await choose(page, 'Servicio', 'MEDICINA NUCLEAR');
  await button(page, 'BUSCAR').click();
  await expect(page.getByText('No hay resultados', { exact: true })).toBeVisible();
  await button(page, 'CERRAR').click();
  // The test never opens the Especialidad field here, so its options must already be showing when
  // the message closes.
  await option(page, 'GAMMAGRAFIA').click();
  await expect(field(page, 'Especialidad')).toContainText('GAMMAGRAFIA');
});

test('without a location, a premium member searches in the city of the contract, and by name', async ({
  page,
  call,
}) => {
  await openDirectory(page, call, 'denied', { documentNumber: '1020304108' });
  await expect(field(page, 'Ciudad')).toContainText('BOGOTA D.C.');
  await byService(page);
  await choose(page, 'Servicio', 'CONSULTA EXTERNA');
  await field(page, 'Especialidad').click();
  // A list of texts checks the number and the order of the options as well as their names.
  await expect(page.getByRole('dialog').getByRole('radio')).toHaveText([
    'PEDIATRIA',
    'MEDICINA GENERAL',
    'GINECOLOGIA',
  ]);
  await option(page, 'PEDIATRIA').click();

  await option(page, 'Institución').click();
  // Typed in lower case and with an accent, this still has to find 'CENTRO MEDICO CHAPINERO'.
  await page.getByLabel('Ingresa institución').fill('centro médico');
  await button(page, 'BUSCAR').click();
  await expect(names(page)).toHaveText(['CENTRO MEDICO CHAPINERO']);
  await button(page, 'VER DETALLE').click();
  await expectRoute(page, 'DetallePrestador');
  await expect(page.getByText('Observaciones')).toBeHidden();
  // Closing leaves the search altogether, while going back would return to the previous screen.
  await button(page, 'Cerrar').click();
  await expectRoute(page, 'RedAtencion');
});

test('if the contract does not include the directory, a message says so, and closing it returns to the menu', async ({
  page,
  call,
}) => {
  // openDirectory ends with a click and waits for no route, so it also works when the form stays
  // closed.
  await openDirectory(page, call, 'granted', { documentNumber: '1020304120' });
  await expect(page.getByText('Acceso Restringido')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'RedAtencion');
});
