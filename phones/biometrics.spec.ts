/*
 * Takes one phone through switching on biometric sign-in, using it, and resetting the password.
 * The order matters, because each stage relies on the password that the stage before has stored.
 */
import { test } from './fixtures';
import { PASSWORD, signIn, signOut } from './steps';

const NEW_PASSWORD = 'Otra*Clave2027';

test('a member signs in with a fingerprint or face, even after resetting the password', async ({
  startPhone,
  platform,
}) => {
  const phone = startPhone();
  await signIn(phone);
  await signOut(phone);

  // This first time the password is still typed, because nothing is stored until the member
  // presses "PERMITIR".
  await phone.type('Contraseña', PASSWORD);
  await phone.press(/^Ingresar con/);
  await phone.press('INICIAR SESIÓN');
  await phone.press('PERMITIR');
  await phone.press('CERRAR');
  await signOut(phone);

  // Nothing is typed here, so reaching "Home" shows that the stored password was used.
  await phone.press('INICIAR SESIÓN');
  await phone.at('Home');
  await signOut(phone);

  await phone.press('Olvidé mi contraseña');
  await phone.type('Número de documento', '1020304050');
  await phone.type('Asigna nueva contraseña', NEW_PASSWORD);
  await phone.type('Confirmación contraseña', NEW_PASSWORD);
  await phone.press('CONTINUAR');
  await phone.at('SeleccionarEnvioCodigo');
  await phone.press('CONTINUAR');
  await phone.type('Código de confirmación', '123456');
  await phone.press('RECUPERAR CONTRASEÑA');
  await phone.press('CERRAR');

  // iPhones have already stored the new password. On Android, the app offers to store it after the next sign-in.
  if (platform === 'android') await phone.type('Contraseña', NEW_PASSWORD);
  await phone.press('INICIAR SESIÓN');
  if (platform === 'android') await phone.press('PERMITIR');
  await phone.at('Home');
});
