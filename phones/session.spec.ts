import { test } from './fixtures';
import { signIn, signOut } from './steps';

test('a member signs in on a new phone, and out again by the drawer', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await signOut(phone);
});
