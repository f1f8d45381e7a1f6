/*
 * Changes a member's contact details, basic data, password and photo, and finally deletes the
 * account, checking after each change that the app shows or uses the new state. Most flows start
 * with `openHome` and `openMyData`, save a form, close the message and then check which screen
 * comes back. `sandbox.control.fail` makes a single request fail, to show that a form can be sent
 * again. Answers for the camera and biometrics are set with `addInitScript`, before the app opens.
 */
import type { Page } from '@playwright/test';

import { CALLBACK, carolina, expect, test } from './fixtures';
import { attach, button, expectRoute, openHome, PASSWORD, registerPhone, signIn, storePassword } from './steps';

/**
 * Needs a screen that shows the tab bar, such as "Home".
 */
const openMyData = async (page: Page) => {
  await page.getByRole('tab', { name: 'Mis Datos' }).click();
  await expectRoute(page, 'MisDatos');
};

const signOut = async (page: Page) => {
  await button(page, 'Opciones de la cuenta').click();
  await button(page, 'Cerrar sesión').click();
  await expectRoute(page, 'Login');
};

test('new contact details appear immediately, and codes are sent to them', async ({ page, call }) => {
  await openHome(page, call);
  await openMyData(page);
  // "Mis Datos" has several "EDITAR" buttons: the last opens the contact details, the first the
  // basic data.
  await button(page, 'EDITAR').last().click();
  await expectRoute(page, 'EditarContacto');
  await page.getByLabel('Celular').fill('3159990000');
  await page.getByLabel('Teléfono fijo').fill('');
  await button(page, /^Departamento de residencia/).click();
  await page.getByRole('radio', { name: 'ANTIOQUIA' }).click();
  await button(page, 'GUARDAR').click();
  // Choosing another department makes the municipality required again. `toBeInViewport` asks for
  // more than visibility: the form must have scrolled to the error.
  await expect(page.getByText('Campo requerido.')).toBeInViewport();
  await button(page, /^Municipio de residencia/).click();
  await page.getByRole('radio', { name: 'ENVIGADO' }).click();
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('Tus cambios fueron guardados con éxito')).toBeVisible();
  await button(page, 'CERRAR').click();

  await expectRoute(page, 'MisDatos');
  for (const text of ['3159990000', 'Antioquia', 'Envigado']) await expect(page.getByText(text)).toBeVisible();
  // The landline was emptied above, so the old number must be gone. This also shows that the field
  // may be left blank.
  await expect(page.getByText('5550123')).toHaveCount(0);
  // The stored number for codes must end like the new one, 3159990000.
  expect(await call('getValueFromAsyncStorage', 'verification_code_phone')).toMatch(/00$/);
});

test('a member can change their contact details during a request, which then uses the new ones', async ({
  page,
  call,
}) => {
  await openHome(page, call);
  await button(page, 'Autorizaciones').click();
  await button(page, 'Solicitar Autorización').click();
  await button(page, /Santiago/).click();
  await button(page, 'CONTINUAR').click();
  await attach(page, 'orden.pdf');
  // Leaves the request halfway, after a person was chosen and a file attached. Both must still be
  // there on return, while the phone number must be the new one.
  await page.getByRole('link', { name: 'Datos de contacto' }).click();
  await expectRoute(page, 'EditarContacto');
  await page.getByLabel('Celular').fill('3159990000');
  await button(page, 'GUARDAR').click();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'SolicitudAutorizacion');
  await expect(page.getByText(/Santiago/)).toBeVisible();
  await expect(page.getByText('orden.pdf')).toBeVisible();
  await expect(page.getByLabel('Celular')).toHaveValue('3159990000');
});

test("a mother corrects her son's data, and returns to his screen each time", async ({ page, call }) => {
  await openHome(page, call);
  await page.getByRole('tab', { name: 'Mi Afiliación' }).click();
  await button(page, 'Consulta afiliación').click();
  await page.getByRole('button', { name: /Santiago/ }).click();
  await button(page, 'VER DATOS BENEFICIARIO').click();

  await button(page, 'EDITAR').last().click();
  await expectRoute(page, 'EditarContacto');
  await page.getByLabel('Celular').fill('3159990000');
  await button(page, 'GUARDAR').click();
  await button(page, 'CERRAR').click();
  // The same form returns to "MisDatos" for the member's own details, but here it has to return to
  // the son's screen.
  await expectRoute(page, 'DatosBeneficiario');
  await expect(page.getByText('3159990000')).toBeVisible();

  await button(page, 'EDITAR').first().click();
  await expectRoute(page, 'EditarBasicos');
  await expect(page.getByLabel('Primer nombre')).toHaveValue('SANTIAGO');
  // The name checked above shows that the form has loaded, so a missing photo button is not just a
  // late one.
  await expect(button(page, 'Cambiar foto de perfil')).toHaveCount(0);
  await page.getByLabel('Segundo nombre').fill('José');
  await attach(page, 'registro.pdf');
  await button(page, 'GUARDAR').click();
  await button(page, 'CERRAR').click();
  await expectRoute(page, 'DatosBeneficiario');

  await button(page, 'VER HISTÓRICO').click();
  await expect(page.getByText('JOSÉ')).toBeVisible();
  // Two forms were opened and saved on the way here. Going back must not pass through them again:
  // the history leads to the son's data, and that to the list of the family.
  for (const route of ['DatosBeneficiario', 'ConsultaMiAfiliacion']) {
    await button(page, 'Volver').click();
    await expectRoute(page, route);
  }
  await expect(page.getByText(/Santiago/)).toBeVisible();
});

test('members without access to their data cannot edit it or change the password', async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304170' });
  // Returns a function instead of pressing at once, so that the loop below decides when each entry
  // is opened.
  const menu = (entry: string) => async () => {
    await button(page, 'Opciones de la cuenta').click();
    await button(page, entry).click();
  };
  // Every round ends on "Home", where the next way in starts. `openMyData` expects its route
  // first, so there the restriction appears on top of "MisDatos".
  for (const open of [() => openMyData(page), menu('Información básica'), menu('Cambiar contraseña')]) {
    await open();
    await expect(page.getByText('Acceso Restringido')).toBeVisible();
    await button(page, 'CERRAR').click();
    await expectRoute(page, 'Home');
  }
});

test('a change of basic data can be sent again after a failed upload, and appears in the history', async ({
  page,
  call,
  sandbox,
}) => {
  await openHome(page, call);
  await openMyData(page);
  await button(page, 'EDITAR').first().click();
  await page.getByLabel('Segundo apellido').fill('Lozano');
  await page.getByRole('radio', { name: 'Masculino' }).click();
  // The names cover an extension in capitals, special characters and an ordinary case. Their order
  // matters, because the stored names are numbered by it.
  for (const name of ['cedula.PDF', 'a@b|c.png', 'registro.jpg']) await attach(page, name);
  // Only the first upload fails. The second "GUARDAR" sends the same form without filling anything
  // in again.
  sandbox.control.fail('uploadFilesMft', { status: 500, times: 1 });
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('Error Interno')).toBeVisible();
  await button(page, 'CERRAR').click();
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('Tu actualización ha sido enviada exitosamente')).toBeVisible();
  await button(page, 'CERRAR').click();

  await expectRoute(page, 'MisDatos');
  const [{ listaNovedades }] = await call(
    'historicoUsuario',
    { codtiponovedad: 5, perscodigo: '91020304050' },
    CALLBACK,
  );
  // Looks at the last two entries of the history. The older one has no files, and the newer one
  // lists all three, renamed to a number and a position with their extensions kept: "cedula.PDF"
  // became "4712_0.PDF". Had the failed attempt also left a request with files, the first text
  // would not be empty.
  const papers = listaNovedades.slice(-2).map(({ observaciones }: { observaciones: string }) => observaciones);
  expect(papers, 'one request').toEqual(['', '4712_0.PDF, 4712_1.png, 4712_2.jpg']);

  await button(page, 'VER HISTÓRICO').click();
  for (const text of ['LOZANO', 'Masculino']) await expect(page.getByText(text).first()).toBeVisible();
  // The history holds eight entries in pages of six, so the second page shows two.
  await expect(page.getByText(/^Estado: /)).toHaveCount(6);
  await button(page, 'Página 2').click();
  await expect(page.getByText(/^Estado: /)).toHaveCount(2);
});

test('after a password change, a member signs in by fingerprint and with the new password', async ({
  page,
  call,
  context,
  sandbox,
}) => {
  const next = 'Otra*Clave2027';
  // With this answer, the fingerprint sign-in below goes through without a dialog to press.
  await page.addInitScript(() => {
    window.standInAnswers = { biometrics: 'accepted' };
  });
  await registerPhone(call, carolina.documentNumber);
  // The fingerprint sign-in needs a registered phone and a stored password, so both are prepared
  // before the app opens.
  await storePassword(context, call, carolina);
  await openHome(page, call);
  await openMyData(page);
  await button(page, 'CAMBIAR').click();
  await page.getByLabel('Asigna nueva contraseña', { exact: true }).fill(next);
  await page.getByLabel('Confirmación contraseña', { exact: true }).fill(next);
  await page.getByLabel('Contraseña actual', { exact: true }).fill('Clave*Olvidada1');
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('La contraseña actual no coincide')).toBeVisible();
  await button(page, 'CERRAR').click();
  // Only the current password is typed again: the app keeps both fields for the new one after the
  // error.
  await page.getByLabel('Contraseña actual', { exact: true }).fill(PASSWORD);
  // A 504 leaves open whether the server made the change, so the app must say so instead of
  // reporting a plain failure.
  sandbox.control.fail('updatePassword', { status: 504, times: 1 });
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('Es posible que el cambio ya se haya realizado')).toBeVisible();
  await button(page, 'CERRAR').click();
  await button(page, 'GUARDAR').click();
  await expect(page.getByText('Tu contraseña ha sido cambiada exitosamente')).toBeVisible();
  await button(page, 'ACEPTAR').click();
  await expectRoute(page, 'MisDatos');
  // The stored value may change later than the screen, so it is read repeatedly until it is 180.
  await expect.poll(() => call('getObjectFromAsyncStorage', 'valityDays'), 'the new one is valid for longer').toBe(180);

  await signOut(page);
  // Nothing is typed here, so the sign-in depends on the password that the app has stored for the
  // fingerprint.
  await button(page, 'INICIAR SESIÓN').click();
  await expectRoute(page, 'Home');
  await signOut(page);
  // Turns the fingerprint sign-in off, so that the form takes a typed password. The call below
  // passes no document number, only the new password.
  await page.getByRole('switch').click();
  await signIn(page, undefined, next);
  await expectRoute(page, 'Home');
});

test('adding, replacing and deleting the photo updates all open screens immediately', async ({ page, call }) => {
  await page.addInitScript(() => {
    window.standInAnswers = { camera: 'taken' };
  });
  // Several screens can each hold a photo, and this takes the last one in the page. It is looked
  // up again at each use, so it follows the changes.
  const inHeader = page.getByAltText('Tu foto').last();
  const change = async (entry: string) => {
    await button(page, 'Cambiar foto de perfil').last().click();
    await button(page, entry).click();
    await expect(page.getByText('Foto actualizada correctamente')).toBeVisible();
    await button(page, 'CERRAR').click();
    // The next step may press a button behind the dialog, so the dialog has to be gone first.
    await expect(page.getByRole('dialog')).toBeHidden();
  };

  await openHome(page, call, { documentNumber: '1020304107' });
  await openMyData(page);
  await expect(button(page, 'Cambiar foto de perfil')).toBeVisible();
  await expect(inHeader).toBeHidden();
  await button(page, 'CAMBIAR').click();
  await expectRoute(page, 'EditarPassword');
  // Leaves a password half typed, to show that changing the photo does not reset the form on the
  // open screen.
  await page.getByLabel('Contraseña actual', { exact: true }).fill('a medias');
  await change('Tomar Foto');
  await expect(page.getByLabel('Contraseña actual', { exact: true })).toHaveValue('a medias');
  await page.goBack();
  await expectRoute(page, 'MisDatos');
  const first = await inHeader.getAttribute('src');
  expect(first).toMatch(/^data:image/);

  await change('Tomar Foto');
  // A second photo must replace the first in the header without a reload. `first` cannot be null
  // here, because the check above would have failed.
  await expect(inHeader).not.toHaveAttribute('src', first!);
  await change('Eliminar foto de perfil');
  await expect(inHeader).toHaveAttribute('src', /^data:image\/jpg;base64,iVBOR/);
});

test('deleting the account signs the member out and removes their registered phones', async ({ page, call }) => {
  // Without this registration, the last check would prove nothing: an unregistered phone is asked
  // for a code anyway.
  await registerPhone(call, carolina.documentNumber);
  await openHome(page, call);
  await openMyData(page);
  await button(page, 'Eliminar cuenta').click();
  await button(page, 'ELIMINAR').click();
  await expectRoute(page, 'EliminarCuenta');
  await button(page, 'Motivo').click();
  await button(page, 'Otro motivo').click();
  await page.getByLabel('Ingresa el motivo').fill('Me voy');
  // Six characters are too few for a reason, while the 15 of "Me voy del país" are enough.
  await expect(button(page, 'ENVIAR')).toBeDisabled();
  await page.getByLabel('Ingresa el motivo').fill('Me voy del país');
  await button(page, 'ENVIAR').click();
  await expect(page.getByText('Tu solicitud ha sido radicada exitosamente')).toBeVisible();
  await button(page, 'CERRAR').click();

  await expectRoute(page, 'Login');
  await signIn(page, carolina.documentNumber);
  await expectRoute(page, 'SeleccionarEnvioCodigo');
});
