import { expect, test } from './fixtures';
import { signIn } from './steps';

test('a certificate opens as a document on the phone', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone, '1020304108');
  await phone.press('Certificados');
  await phone.press('Certificado de afiliación');
  const opened = await phone.until(() => phone.calls.find(({ name }) => name === 'FileViewerTurbo.open')?.args[0]);
  expect(phone.files.read(String(opened)).toString()).toContain('ANDREA ROJAS PARDO');
});
