import { expect, test } from './fixtures';
import type { Phone } from './native/phone';
import { signIn } from './steps';

async function attachPhoto(phone: Phone) {
  const uri = 'file:///cache/IMG_0001.HEIC';
  phone.files.write(uri, 'a photo');
  phone.answer('ExponentImagePicker.launchCameraAsync', async () => ({ canceled: false, assets: [{ uri }] }));
  await phone.press('Autorizaciones');
  await phone.press('Solicitar Autorización');
  await phone.press(/^Carolina/);
  await phone.press('CONTINUAR');
  await phone.press('Adjuntar archivo');
  await phone.press('Tomar Foto');
  await phone.until(/\.jpg$/);
}

test('a photo of the order goes with a request, and does not stay on the phone', async ({ startPhone }) => {
  const closed = startPhone();
  await signIn(closed);
  await attachPhoto(closed);
  // The system needs its memory, and ends the app.
  closed.close();

  const phone = startPhone({ data: closed.data });
  await attachPhoto(phone);
  await phone.press('ENVIAR');
  await phone.until(/radicada exitosamente/);
  await phone.press('ACEPTAR');
  await phone.at('InicioAutorizaciones');
  expect([...phone.data.files.keys()].filter((path) => path.endsWith('.jpg') || path.endsWith('.HEIC'))).toEqual([]);
});

test('an authorization can be asked for in another town than the own one', async ({ startPhone }) => {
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

test('nothing leads out while a renewal travels', async ({ startPhone, sandbox }) => {
  const phone = startPhone();
  await signIn(phone);
  sandbox.control.fail('renovarAutorizacion', { delay: 1500 });
  await phone.press('Autorizaciones');
  await phone.press('Renovar Autorización');
  await phone.press(/^Carolina/);
  await phone.press(/^LOSARTAN/);
  await phone.press('RENOVAR');
  await phone.until('Cargando');
  await phone.back();
  await phone.until(/renovada exitosamente/);
});

test('who has just turned 18 finds what was authorized and ordered for the minor', async ({ startPhone }) => {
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
