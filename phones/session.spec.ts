/*
 * Checks how a session starts, continues and ends when the app is reopened, the storage is full,
 * the network is lost or the app is in the background. Each test starts its own phones. To reopen
 * the app, a test closes the first phone and passes its `data` to the next one.
 */
import { setTimeout as pause } from 'node:timers/promises';

import { expect, test } from './fixtures';
import { PASSWORD, signIn, signInAsNew, signOut } from './steps';

test('a member signs in on a new phone, and signs out from the drawer', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await signOut(phone);
});

test('a session continues when the app is reopened, but not on another phone with a copy of the storage', async ({
  startPhone,
}) => {
  const phone = startPhone();
  await signIn(phone);
  phone.close();
  const { store } = phone.data;
  // Comparing the entries with an empty list, rather than counting them, shows the offending ones
  // if this fails.
  expect([...store].filter(([, text]) => /\b(TGT|ST)-/.test(text))).toEqual([]);

  const again = startPhone({ data: phone.data });
  await again.at('Home');
  await again.press('Mis Datos');
  await again.until('Celular');

  // Only `store` is passed on here, while `again` received everything in `data`.
  const other = startPhone({ data: { store } });
  await other.press('Mis Datos');
  await other.at('Login');
});

test('members can sign in and out on a phone without free storage', async ({ startPhone }) => {
  const roomy = startPhone();
  await signIn(roomy);
  roomy.close();

  // Answers with an error after 20 ms, so the failure arrives asynchronously.
  const refuse = (_entries: unknown, answer: (errors: object[]) => void) =>
    void setTimeout(answer, 20, [{ message: 'database or disk is full' }]);
  const answers = { 'RNCAsyncStorage.multiSet': refuse, 'RNCAsyncStorage.multiRemove': refuse };
  const full = startPhone({ data: roomy.data, answers });
  await full.at('Home');
  await signOut(full);
  await full.press('Cambiar de cuenta');
  await signInAsNew(full, '1020304107');
  await signOut(full);
});

test('a member is told that the session has expired, even without a network', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  phone.close();
  // The text is stored as JSON, including its quotes, and has to be in place before the next phone
  // starts with this store.
  phone.data.store.set('lastTime', JSON.stringify('2027-01-01T08:00:00-05:00'));

  const again = startPhone({ data: phone.data, isOnline: false });
  await again.until(/cerrado por inactividad/);
  await again.press('CERRAR');
  await again.setOnline(true);
  // Only the password is typed this time, and no confirmation code is needed before "Home".
  await again.type('Contraseña', PASSWORD);
  await again.press('INICIAR SESIÓN');
  await again.at('Home');
});

test('if the network is lost while a menu closes, the next screen still opens', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press(/Cambiar de contrato$/);
  await phone.press('Cerrar');
  await phone.press('Opciones de la cuenta');
  await phone.press('Cambiar contraseña');
  // The network has to go right after the press, before the test waits for the next screen.
  await phone.setOnline(false);
  await phone.at('EditarPassword');
});

test('the message about a lost network appears over open menus, and the member can continue', async ({
  startPhone,
}) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Opciones de la cuenta');
  await phone.setOnline(false);
  await phone.until(/no tiene conexión/);
  await phone.press('CERRAR');
  await phone.press('Cerrar opciones');
  await phone.press('Abrir menú');
  // The message was closed once already, so this expects it to appear again over the other menu.
  await phone.until(/no tiene conexión/);
  await phone.press('CERRAR');
  await phone.press('Cerrar menú');
  await phone.press(/Cambiar de contrato$/);
});

test('a screen still loads after the member has been in another app', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Mis Datos');
  // Not awaited, so that the test can send the app to the background while the screen is still
  // loading.
  void phone.press('VER HISTÓRICO');
  await phone.at('HistoricoDatos');
  await phone.toBackground();
  // Longer than the request timeout.
  await pause(16_000);
  await phone.toForeground();
  await phone.until('Histórico');
});
