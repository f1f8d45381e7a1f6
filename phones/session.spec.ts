import { test } from './fixtures';
import { signIn } from './steps';

test('a member signs in on a new phone, and out again by the drawer', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Abrir menú');
  await phone.press('Cerrar sesión');
  await phone.until('Hola, Carolina Isabel');
});
