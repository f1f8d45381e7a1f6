/*
 * Covers the list of secure devices: removing one, adding the current one, and recovering when no
 * token can be obtained. Both tests store a session through `call` before the page opens, so the
 * app starts signed in and no sign-in form is filled in.
 */
import { carolina, expect, phoneRecord, rememberSignIn, test } from './fixtures';
import { button, codeField, expectRoute } from './steps';

test('a member removes a lost phone from the list and adds the current one', async ({ page, call }) => {
  const lost = `lost/${await call('encriptarContrasena', 'CC1020304050')}`;
  // `device` has to come after the spread, or 'Pixel' from phoneRecord would replace the name that
  // the test looks for.
  await call('registerSecureDevice', { ...phoneRecord(carolina, lost), device: 'Teléfono perdido' });
  await rememberSignIn(call);
  await page.goto('/');
  await button(page, 'Abrir menú').click();
  await button(page, 'Mis dispositivos seguros').click();
  await expectRoute(page, 'DispositivosSeguros');

  await page.getByText('Teléfono perdido').click();
  // The place is made up of the record's department and country. Its city is 'Ubicación, no
  // definida', which isn't shown here.
  await expect(page.getByText('Bogotá, Colombia')).toBeVisible();
  await button(page, 'ELIMINAR DISPOSITIVO').click();
  await button(page, 'ACEPTAR').click();
  await expect(page.getByText('El dispositivo Teléfono perdido ha sido eliminado exitosamente')).toBeVisible();
  await button(page, 'ACEPTAR').click();
  await expect(page.getByText('Teléfono perdido')).toBeHidden();

  const add = button(page, 'AGREGAR ESTE DISPOSITIVO');
  await add.click();
  await page.getByRole('checkbox').click();
  await button(page, 'ACEPTAR').click();
  await page.getByRole('radio').last().click();
  await button(page, 'ENVIAR').click();
  await button(page, 'Permitir').click();
  await expect(page.getByText('Revisa tu correo')).toBeVisible();

  // A keyboard or a large font size leaves little room for the dialog.
  await page.setViewportSize({ width: 360, height: 320 });
  // Pressed with the code still empty, to bring up the message for a required field. The message
  // must fit completely in the small window.
  await button(page, 'ACEPTAR').click();
  await expect(page.getByText('Campo requerido.')).toBeInViewport({ ratio: 1 });
  await codeField(page).fill('123456');
  await button(page, 'ACEPTAR').click();
  await expect(page.getByText('Dispositivo registrado')).toBeVisible();
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByText('Navegador')).toBeVisible();
  // Once this browser is in the list, it can't be added a second time.
  await expect(add).toBeDisabled();
});

test('if no token is available, the member sees an error and the screen stays open', async ({
  page,
  call,
  sandbox,
}) => {
  await rememberSignIn(call);
  await page.goto('/');
  await expectRoute(page, 'Home');
  // Both steps wait until Home is showing, so the failure affects the device list and not the
  // start of the app. The old tokens no longer work, and the request for new ones gets a 503.
  sandbox.control.expireTokens();
  sandbox.control.fail('cas', { status: 503 });
  const openList = async () => {
    await button(page, 'Abrir menú').click();
    await button(page, 'Mis dispositivos seguros').click();
  };
  await openList();
  await expect(page.getByText('Error Interno')).toBeVisible();
  await expectRoute(page, 'DispositivosSeguros');

  // Null lifts the failure. The tokens are still expired, so the second visit has to obtain a new
  // one without another sign-in.
  sandbox.control.fail('cas', null);
  await button(page, 'CERRAR').click();
  await button(page, 'Volver').click();
  await openList();
  await expect(button(page, 'AGREGAR ESTE DISPOSITIVO')).toBeEnabled();
});
