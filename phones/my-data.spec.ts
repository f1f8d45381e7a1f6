/*
 * Takes the app through two changes a member can make: new basic data with a PDF attached, and
 * removal of the profile photo. Both tests start a phone, sign in, then alternate presses with
 * waits for a text or route. The sandbox is told beforehand which operation should fail or be
 * slow.
 */
import { test } from './fixtures';
import { signIn } from './steps';

test('a change of basic data is sent with the attached document, even if the original has been deleted', async ({
  startPhone,
  sandbox,
}) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Mis Datos');
  await phone.press('EDITAR');
  await phone.type('Primer apellido', 'Diaz Granados');
  await phone.press(/^Fecha de nacimiento/);
  await phone.pickDay('1984-03-09');
  await phone.press('Confirmar');

  const uri = 'file:///documents/cedula.pdf';
  const document = { uri, name: 'cedula.pdf', mimeType: 'application/pdf' };
  phone.files.write(uri, 'papel');
  phone.answer('ExpoDocumentPicker.getDocumentAsync', async () => ({ canceled: false, assets: [document] }));
  await phone.press('Adjuntar archivo');
  await phone.press('Importar desde mis documentos');
  await phone.until('cedula.pdf');
  // From here on, the app needs its own copy: a form part that still pointed to this URI could not
  // be read when sending.
  if (phone.isAndroid) phone.files.remove(uri);

  // Only one attempt fails, so the second GUARDAR must succeed without filling in the form again.
  sandbox.control.fail('crearNovedad', { status: 504, times: 1 });
  await phone.press('GUARDAR');
  await phone.until(/^No recibimos respuesta/);
  await phone.press('CERRAR');
  await phone.press('GUARDAR');
  await phone.until(/^Tu actualización ha sido enviada exitosamente/);
  await phone.press('CERRAR');
  await phone.press('VER HISTÓRICO');
  await phone.until('DIAZ GRANADOS');
  await phone.until('09/03/1984');
});

test('while a change of the profile photo is being sent, the member cannot go back', async ({
  startPhone,
  sandbox,
}) => {
  const phone = startPhone();
  await signIn(phone);
  sandbox.control.fail('cambiarFoto', { delay: 1500 });
  // The second round runs on the screen that CAMBIAR opens, which must still be in front after the
  // loop.
  for (const button of ['Mis Datos', 'CAMBIAR']) {
    await phone.press(button);
    await phone.press('Cambiar foto de perfil');
    await phone.press('Eliminar foto de perfil');
    await phone.until('Cargando');
    await phone.back();
    await phone.until('Foto actualizada correctamente');
    await phone.press('CERRAR');
  }
  await phone.at('EditarPassword');
  await phone.back();
  await phone.at('MisDatos');
});
