/*
 * Files, lists, filters and renews medical authorizations, and checks the messages for members who
 * may not request them. The helpers lead to the area and then to one person, and the tests
 * continue from there through forms and dialogs. Faults injected through `sandbox` show that
 * entered data survives an error and that a repeated press does not file or renew twice.
 */
import type { Page } from '@playwright/test';

import { type Call, CALLBACK, expect, test } from './fixtures';
import { attach, button, expectRoute, openHome } from './steps';

async function openArea(page: Page, call: Call, documentNumber = '1020304050') {
  await openHome(page, call, { documentNumber });
  await button(page, 'Autorizaciones').click();
  await expectRoute(page, 'InicioAutorizaciones');
}

/**
 * Ends on whatever page or dialog the choice of person leads to, so each caller checks that
 * itself.
 */
async function begin(page: Page, action: string, person: RegExp) {
  await button(page, action).click();
  await expectRoute(page, 'ListaBeneficiarios');
  await button(page, person).click();
}

const dialog = (page: Page) => page.getByRole('dialog');

test('an authorization requested with a photo of the medical order appears in the list', async ({ page, call }) => {
  // Init scripts run before the page's own scripts, so this has to precede `openArea`, which loads
  // the page.
  await page.addInitScript(() => {
    window.standInAnswers = { camera: 'taken' };
  });
  await openArea(page, call);
  await begin(page, 'Solicitar Autorización', /Carolina/);
  await button(page, /Ciudad/).click();
  // The list of cities takes the focus when it opens, and Escape gives it back to the button that
  // opened it. No city is chosen here, so the preselected one is used.
  await expect(button(dialog(page), 'Volver')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, /Ciudad/)).toBeFocused();
  await button(page, 'CONTINUAR').click();
  await button(page, 'Adjuntar archivo').click();
  await button(page, 'Tomar Foto').click();
  await expect(page.getByText('.jpg')).toBeVisible();
  await button(page, 'ENVIAR').click();
  const text = await dialog(page).getByText('radicada exitosamente').textContent();
  // Takes the request number out of the success message and checks the form of its date and time
  // as well. If the message has another form, `exec` returns null and the destructuring stops the
  // test.
  const [, number] = /N° (\d+) el \d\d\/\d\d\/\d{4} a las \d\d:\d\d:\d\d\./.exec(text!)!;
  await button(page, 'ACEPTAR').click();
  await expectRoute(page, 'InicioAutorizaciones');

  await begin(page, 'Consultar Autorización', /Carolina/);
  // The number from the message must appear in the list, which links the two halves of the test.
  await expect(page.getByText(number!)).toBeVisible();
  await button(page, 'Filtro').click();
  for (const field of [/^Fecha inicio/, /^Fecha fin/]) {
    await button(page, field).click();
    // Days are buttons whose names end in a year. Taking the last enabled one as today relies on
    // later days being disabled.
    const today = page.getByRole('button', { name: / de \d{4}$/, disabled: false }).last();
    await today.click();
    await button(page, 'Confirmar').click();
  }
  await button(page, 'FILTRAR').click();
  // Start and end are the same day, so only one request may be left.
  await expect(page.getByText('No. de solicitud')).toHaveCount(1);
  await button(page, /^Quitar filtro/).click();
  await button(page, 'Filtro').click();
  // Removing the filter must also clear its dates: the reopened dialog has nothing to apply.
  await expect(button(page, 'FILTRAR')).toBeDisabled();
  await button(page, 'CANCELAR').click();
  // Pressed after the filter is gone, when the whole list is available again.
  await button(page, /MAMOGRAFIA/).click();
  await expectRoute(page, 'DetalleAutorizacion');
  await expect(page.getByText('CLINICA LOS CEREZOS')).toBeVisible();
  for (const route of ['ConsultaAutorizaciones', 'ListaBeneficiarios', 'InicioAutorizaciones']) {
    await button(page, 'Volver').click();
    await expectRoute(page, route);
  }
});

test('a request for medicines is filed only once, even after failed attempts', async ({ page, call, sandbox }) => {
  await openArea(page, call);
  await begin(page, 'Solicitar Autorización', /Santiago/);
  await page.getByRole('radio', { name: 'Medicamentos' }).click();
  await button(page, /^Ciudad/).click();
  await page.getByRole('radio', { name: 'CALI' }).click();
  await button(page, 'CONTINUAR').click();
  // After the change to medicines and to this city an address is needed, so the first attempt to
  // continue must stop here.
  await expect(page.getByText('Campo requerido.')).toBeVisible();
  await page.getByLabel('Dirección').fill('Calle 5 # 20 - 10');
  await button(page, 'CONTINUAR').click();
  await expectRoute(page, 'SolicitudAutorizacion');
  // Goes back once to see that the city and the address are kept.
  await button(page, 'Volver').click();
  await expect(button(page, /CALI/)).toBeVisible();
  await expect(page.getByLabel('Dirección')).toHaveValue('Calle 5 # 20 - 10');
  // Only one call fails, and the steps below go on to the form without handling any error.
  sandbox.control.fail('consultarContratosMP/B', { status: 500, times: 1 });
  await button(page, 'CONTINUAR').click();

  await attach(page, 'orden.pdf', 1000);
  await attach(page, 'historia.pdf', 1000);
  const cellPhone = page.getByRole('textbox', { name: 'Celular' });
  await cellPhone.fill('3005550177');
  // An answer with status 400 gives a general error, while a 504 and a broken connection both
  // count as no answer. After each of the three, the phone number and the attached file must still
  // be there for the next attempt.
  for (const [fault, message] of [
    [{ status: 400 }, 'Error Interno'],
    [{ status: 504 }, 'No recibimos respuesta.'],
    [{ broken: true }, 'No recibimos respuesta.'],
  ] as const) {
    sandbox.control.fail('radicarSolicitud', fault);
    await button(page, 'ENVIAR').click();
    await expect(dialog(page).getByText(message)).toBeVisible();
    await button(page, 'CERRAR').click();
    await expect(cellPhone).toHaveValue('3005550177');
    await expect(page.getByText('historia.pdf')).toBeVisible();
  }

  // The faults in the loop were set without `times`, so the last one is taken away before the
  // attempt that should succeed.
  sandbox.control.fail('radicarSolicitud', null);
  // The second click comes at once, before an answer can be expected, and must not send another
  // request.
  await button(page, 'ENVIAR').dblclick();
  await expect(dialog(page).getByText('radicada exitosamente')).toBeVisible();
  await page.keyboard.press('Escape');
  await expectRoute(page, 'InicioAutorizaciones');
  const [{ autorizacion }] = await call('consultarAutorizaciones', 8, '1020304053', CALLBACK);
  // `toMatchObject` also compares the length of an array. An extra request from the double click
  // or from one of the three failed attempts would therefore make the list longer than two and
  // fail the test.
  expect(autorizacion.solicitudes).toMatchObject([{ tipoAutorizacion: 'P' }, { tipoAutorizacion: 'M' }]);
});

test('an authorization can only be renewed once', async ({ page, call, sandbox }) => {
  await openArea(page, call);
  await begin(page, 'Renovar Autorización', /Carolina/);
  await button(page, /ORTOPEDIA/).click();
  // The connection breaks once, so the app can't know whether the renewal was made, and its
  // message has to say so.
  sandbox.control.fail('renovarAutorizacion', { broken: true, times: 1 });
  await button(page, 'RENOVAR').click();
  await expect(dialog(page).getByText('Es posible que el cambio ya se haya realizado')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'ConsultaRenovarAutorizaciones');
  await button(page, /ORTOPEDIA/).click();
  // The authorization is still renewable after the broken attempt. Two quick clicks must end in
  // the success message, not in an error from a second renewal.
  await button(page, 'RENOVAR').dblclick();
  await expect(dialog(page).getByText('renovada exitosamente')).toBeVisible();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'ConsultaRenovarAutorizaciones');
  await button(page, /ORTOPEDIA/).click();
  await expectRoute(page, 'DetalleRenovarAutorizacion');
  // The details can still be opened, but no longer offer a renewal. The route is checked first,
  // because a count of 0 would also hold on a page that has not loaded.
  await expect(button(page, 'RENOVAR')).toHaveCount(0);
});

test('a member sees what her employer owes, whichever contract is selected', async ({ page, call }) => {
  await openArea(page, call, '1020304140');
  // Changes to the premium contract before asking, to show that the arrears are reported all the
  // same.
  await page.getByText('Estado: Suspendido').click();
  await page.getByRole('radio', { name: /Premium/ }).click();
  await begin(page, 'Solicitar Autorización', /Gabriela/);
  await button(page, 'PERÍODOS EN MORA').click();
  await expect(page.getByText('PANADERIA EL TRIGAL SAS')).toBeVisible();
  // Back from the arrears goes to the first page of the area and skips the list of people.
  await button(page, 'Volver').click();
  await expectRoute(page, 'InicioAutorizaciones');
});

const ask = ['Solicitar Autorización'];

// Each row becomes a test: the member, the presses needed, the text of the message, its button and
// the route that follows. Without presses, as in the first row, the message must appear on opening
// the area.
for (const [who, documentNumber, steps, text, exit, route] of [
  ['who only pays for a contract', '1020304115', [], 'no tiene permisos', 'ACEPTAR', 'Home'],
  ['in arrears', '1020304109', ask, 'se encuentra en mora', 'PERÍODOS EN MORA', 'ConsultaPeriodosMora'],
  ['with only a premium contract', '1020304108', ask, 'no se encuentra activa', 'ACEPTAR', 'Home'],
] as const) {
  test(`a member ${who} sees why no authorization can be requested`, async ({ page, call }) => {
    await openArea(page, call, documentNumber);
    for (const step of steps) await button(page, step).click();
    await expect(dialog(page).getByText(text)).toBeVisible();
    await button(page, exit).click();
    await expectRoute(page, route);
  });
}
