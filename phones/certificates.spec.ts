/*
 * Follows a downloaded certificate from a delayed response to its removal from the phone. Signing
 * out keeps the file, and only "Cambiar de cuenta" deletes it.
 */
import { setTimeout as pause } from 'node:timers/promises';

import { expect, test } from './fixtures';
import { signIn, signOut } from './steps';

test('a certificate opens as a PDF, and stays on the phone until the member switches accounts', async ({
  startPhone,
  sandbox,
}) => {
  const phone = startPhone();
  await signIn(phone, '1020304108');
  await phone.press('Certificados');
  sandbox.control.fail('descargarCertificadoPremium', { delay: 500, times: 1 });
  await phone.press('Certificado de afiliación');
  // The certificate arrives while the member is in another app.
  await phone.toBackground();
  // The pause is twice as long as the delay of 500 ms, so the response arrives before the app
  // returns to the foreground.
  await pause(1000);
  await phone.toForeground();
  const opened = await phone.until(() => phone.calls.find(({ name }) => name === 'FileViewerTurbo.open')?.args[0]);
  expect(phone.files.read(String(opened)).toString()).toContain('ANDREA ROJAS PARDO');

  await signOut(phone);
  expect(phone.files.has(String(opened))).toBe(true);
  await phone.press('Cambiar de cuenta');
  await phone.until('Número de documento');
  expect(phone.files.has(String(opened))).toBe(false);
});
