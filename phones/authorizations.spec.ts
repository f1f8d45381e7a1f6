/*
 * Tests requests, renewals and lookups of authorizations on a simulated phone. Answers to native
 * calls are replaced to supply photos or hold them back, and the sandbox can delay a response. The
 * checks read what the app shows, and also the files and native calls that the phone has recorded.
 */
import { expect, test } from './fixtures';
import type { Phone } from './native/phone';
import { signIn } from './steps';

async function openRequest(phone: Phone) {
  await phone.press('Autorizaciones');
  await phone.press('Solicitar Autorización');
  await phone.press(/^Carolina/);
  await phone.press('CONTINUAR');
}

/**
 * Takes a photo with a faked camera and waits until it is attached. The camera returns a HEIC
 * file, but the app lists a JPG, so two files can be left on the phone.
 */
async function attachPhoto(phone: Phone) {
  const uri = 'file:///cache/IMG_0001.HEIC';
  phone.files.write(uri, 'a photo');
  phone.answer('ExponentImagePicker.launchCameraAsync', async () => ({ canceled: false, assets: [{ uri }] }));
  await openRequest(phone);
  await phone.press('Adjuntar archivo');
  await phone.press('Tomar Foto');
  await phone.until(/\.jpg$/);
}

test('a photo of the order is sent with a request, and then deleted from the phone', async ({ startPhone }) => {
  const closed = startPhone();
  await signIn(closed);
  await attachPhoto(closed);
  // The system terminates the app to free memory.
  closed.close();

  // The second phone takes over the data of the first, including its files and the sign-in, so
  // `signIn` is not called again.
  const phone = startPhone({ data: closed.data });
  await attachPhoto(phone);
  await phone.press('ENVIAR');
  await phone.until(/radicada exitosamente/);
  await phone.press('ACEPTAR');
  await phone.at('InicioAutorizaciones');
  // This covers the photos of both runs, including the one whose request was never sent.
  expect([...phone.data.files.keys()].filter((path) => path.endsWith('.jpg') || path.endsWith('.HEIC'))).toEqual([]);
});

test('while a photo is being downloaded, the member can close the loading cover and add another photo', async ({
  startPhone,
}) => {
  const phone = startPhone();
  await signIn(phone);
  await openRequest(phone);
  // Holds one function for each open request, so the test decides when and in which order the
  // photos arrive.
  const deliveries: (() => void)[] = [];
  phone.answer('ExponentImagePicker.launchImageLibraryAsync', () => {
    const fileName = `IMG_${deliveries.length}.HEIC`;
    const uri = `file:///cache/${fileName}`;
    phone.files.write(uri, 'a photo');
    return new Promise((resolve) => {
      deliveries.push(() => resolve({ canceled: false, assets: [{ uri, fileName }] }));
    });
  });
  // The first cover is closed by pressing it. The second is closed with the back button on
  // Android, and by another press on iPhones.
  for (const goesBack of [false, phone.isAndroid]) {
    await phone.press('Adjuntar archivo');
    await phone.press('Importar desde mi galería');
    await phone.until('Cargando');
    await (goesBack ? phone.back() : phone.press('Cargando'));
  }
  // The photo requested last arrives first. Both must still be attached, although their covers
  // were closed long before.
  deliveries.reverse().forEach((deliver) => deliver());
  await phone.until('IMG_0.jpg');
  await phone.until('IMG_1.jpg');
});

test('an authorization can be requested for another town', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  await phone.press('Autorizaciones');
  await phone.press('Solicitar Autorización');
  await phone.press(/^Carolina/);
  await phone.press('Ciudad');
  await phone.press(/^MEDELL/);
  await phone.press('CONTINUAR');
  await phone.at('SolicitudAutorizacion');
});

test('while a renewal is being sent, the member cannot go back and the screen stays on', async ({
  startPhone,
  sandbox,
}) => {
  const phone = startPhone();
  await signIn(phone);
  // The delay keeps the loading cover up long enough to press back and check the lock.
  sandbox.control.fail('renovarAutorizacion', { delay: 1500 });
  await phone.press('Autorizaciones');
  await phone.press('Renovar Autorización');
  await phone.press(/^Carolina/);
  await phone.press(/^LOSARTAN/);
  await phone.press('RENOVAR');
  await phone.until('Cargando');
  await phone.back();
  // Reduces the recorded calls to those of the keep-awake module: "ExpoKeepAwake.activate" becomes
  // "activate", and other calls add nothing to the list.
  const locks = () => phone.calls.flatMap(({ name }) => /^ExpoKeepAwake\.(.*)/.exec(name)?.[1] ?? []);
  // Had going back ended the loading screen, a "deactivate" would show up here.
  expect(locks()).toEqual(['activate']);
  await phone.until(/renovada exitosamente/);
  expect(locks()).toEqual(['activate', 'deactivate']);
});

test('a member who has just turned 18 still finds earlier authorizations and orders', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone, '1020304123');
  await phone.press('Autorizaciones');
  await phone.press('Consultar Autorización');
  await phone.until(/^RESONANCIA/);
  await phone.press('Cerrar');
  await phone.press('Renovar Autorización');
  await phone.press(/^LOSARTAN/);
  await phone.press('RENOVAR');
  await phone.until(/renovada exitosamente/);
  await phone.press('CERRAR');
  await phone.press('Cerrar');

  await phone.press('Abrir menú');
  await phone.press('Órdenes médicas');
  await phone.press(/^CONSULTAR/);
  await phone.until('Juliana Rojas Pardo');
});
