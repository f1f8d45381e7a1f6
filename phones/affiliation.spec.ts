/*
 * Follows one member through the affiliation screens: to the map of a medical centre and back,
 * then to the member card. The download counts as done once the phone has recorded a call that
 * opens a file.
 */
import { test } from './fixtures';
import { signIn } from './steps';

test('a member gets directions to a medical centre, and downloads a member card', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Mi Afiliación');
  await phone.press('Consulta afiliación');
  await phone.press(/^Carolina/);
  await phone.press('VER MAPA');
  await phone.press('Cómo llegar');
  await phone.press('Volver');
  await phone.until('Centro médico');

  await phone.press('Cerrar');
  await phone.press('Abrir menú');
  await phone.press('Mi carné');
  await phone.press(/^Carolina/);
  await phone.press('VER CARNÉ');
  await phone.press('DESCARGAR');
  await phone.until(() => phone.calls.find(({ name }) => name === 'FileViewerTurbo.open'));
});
