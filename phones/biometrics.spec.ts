import { test } from './fixtures';
import { PASSWORD, signIn, signOut } from './steps';

test('a finger or a face opens the next session once the member has allowed it', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await signOut(phone);

  await phone.type('Contraseña', PASSWORD);
  await phone.press(/^Ingresar con/);
  await phone.press('INICIAR SESIÓN');
  await phone.press('PERMITIR');
  await phone.press('CERRAR');
  await signOut(phone);

  await phone.press('INICIAR SESIÓN');
  await phone.at('Home');
});
