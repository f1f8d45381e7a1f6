/*
 * Checks the calls that depend on the user's consent in the browser: stored passwords behind a
 * fingerprint dialog, and the location behind a permission prompt. Such a call stays pending until
 * the dialog is answered, so the tests start it first, answer the dialog and only then await the
 * result.
 */
import { carolina, expect, test } from './fixtures';
import { answerFingerprintDialog } from './steps';

test('the browser only stores and returns a password after a successful fingerprint check', async ({
  context,
  call,
}) => {
  const password: string = await call('encriptarContrasena', 'Clave*Segura1');
  const page = context.pages().at(-1)!;
  const answering = async (answer: string, work: Promise<unknown>) => {
    // The handler is attached before the dialog is answered, so a cancelled call yields its
    // message instead of an unhandled rejection.
    const outcome = work.catch((failure: Error) => failure.message);
    await answerFingerprintDialog(page, answer);
    return outcome;
  };

  await answering('cancelar', call('savePass', { ...carolina, password }));
  expect(await call('inKeychain', carolina)).toBe(false);
  await answering('Usar mi huella', call('savePass', { ...carolina, password }));

  expect(await answering('Usar mi huella', call('getPass', carolina))).toBe(password);
  const stored = await page.evaluate(async () => {
    const opened = indexedDB.open('credentials');
    await new Promise((resolve) => (opened.onsuccess = resolve));
    const entries = opened.result.transaction('entries').objectStore('entries').getAll();
    await new Promise((resolve) => (entries.onsuccess = resolve));
    return entries.result.map(({ key }) => key.extractable);
  });
  // One entry shows that the cancelled attempt stored nothing, and its key cannot be exported by
  // script.
  expect(stored).toEqual([false]);

  await page.evaluate(() => {
    window.standInAnswers = { biometrics: 'accepted' };
  });
  // With the answer preset on the window, the call completes without anyone answering a dialog.
  expect(await call('getPass', carolina)).toBe(password);

  await call('deletePass', carolina);
  expect(await call('getPass', carolina)).toBe(false);
});

test('a location is resolved to its country and department', async ({ context, call }) => {
  const page = context.pages().at(-1)!;
  const position = call('getLocationBiometrics');
  // Awaiting the position before this click would block the test, because the prompt would stay
  // open.
  await page.getByRole('button', { name: 'Permitir', exact: true }).click();
  const { latitude, longitude } = (await position).coords;
  expect(await call('getLocationDetail', latitude, longitude)).toMatchObject({
    country: 'Colombia',
    department: 'Bogotá',
  });
});
