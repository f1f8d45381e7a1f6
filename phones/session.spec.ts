import { setTimeout as pause } from 'node:timers/promises';

import { expect, test } from './fixtures';
import { PASSWORD, signIn, signInAsNew, signOut } from './steps';

test('a member signs in on a new phone, and out again by the drawer', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await signOut(phone);
});

test('a session goes on when the app opens again, and on no phone that has got only its storage', async ({
  startPhone,
}) => {
  const phone = startPhone();
  await signIn(phone);
  phone.close();
  const { store } = phone.data;
  expect([...store].filter(([, text]) => /\b(TGT|ST)-/.test(text))).toEqual([]);

  const again = startPhone({ data: phone.data });
  await again.at('Home');
  await again.press('Mis Datos');
  await again.until('Celular');

  const other = startPhone({ data: { store } });
  await other.press('Mis Datos');
  await other.at('Login');
});

test('a phone without room takes one member after the other', async ({ startPhone }) => {
  const roomy = startPhone();
  await signIn(roomy);
  roomy.close();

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

test('without a network, too, a member hears that the session has run out', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  phone.close();
  phone.data.store.set('lastTime', JSON.stringify('2027-01-01T08:00:00-05:00'));

  const again = startPhone({ data: phone.data, isOnline: false });
  await again.until(/cerrado por inactividad/);
  await again.press('CERRAR');
  await again.setOnline(true);
  await again.type('Contraseña', PASSWORD);
  await again.press('INICIAR SESIÓN');
  await again.at('Home');
});

test('a network that goes while a menu closes keeps nobody from the next screen', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press(/Cambiar de contrato$/);
  await phone.press('Cerrar');
  await phone.press('Opciones de la cuenta');
  await phone.press('Cambiar contraseña');
  await phone.setOnline(false);
  await phone.at('EditarPassword');
});

test('without a network a member is told so over each window, and can go on', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Opciones de la cuenta');
  await phone.setOnline(false);
  await phone.until(/no tiene conexión/);
  await phone.press('CERRAR');
  await phone.press('Cerrar opciones');
  await phone.press('Abrir menú');
  await phone.until(/no tiene conexión/);
  await phone.press('CERRAR');
  await phone.press('Cerrar menú');
  await phone.press(/Cambiar de contrato$/);
});

test('what a member asked for still loads after she has looked at another app', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Mis Datos');
  void phone.press('VER HISTÓRICO');
  await phone.at('HistoricoDatos');
  await phone.toBackground();
  // Longer than a request may take.
  await pause(16_000);
  await phone.toForeground();
  await phone.until('Histórico');
});
