import { test } from './fixtures';
import { signIn } from './steps';

test("an office is on a map, also on a phone without Google's services", async ({ startPhone, platform }) => {
  const answers = { 'NativeRNFBTurboUtils.androidGetPlayServicesStatus': async () => ({ isAvailable: false }) };
  const phone = startPhone({ answers });
  await signIn(phone);
  await phone.press('Red de atención');
  await phone.press('Oficinas');
  await phone.press(/^Departamento/);
  await phone.press('BOGOTA D.C.');
  // Its only city comes by itself.
  await phone.until(() => phone.texts.filter((text) => text === 'BOGOTA D.C.')[1]);
  await phone.press('BUSCAR');
  await phone.press('VER DETALLE');
  await phone.press('VER MAPA');
  await phone.at(platform === 'ios' ? 'Map' : 'MapHMS');
  await phone.press('Cómo llegar');
  await phone.press('Volver');
  await phone.at('DetalleOficina');
});

test('a question about the position waits for who is in another app', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  phone.answer('ExpoLocation.getForegroundPermissionsAsync', async () => {
    void phone.toBackground();
    return { status: 'denied', granted: false, canAskAgain: true };
  });
  await phone.press('Red de atención');
  await phone.press('Directorio Médico');
  await phone.until(() => phone.isInBackground);
  await phone.toForeground();
  await phone.press('Pregúntame después');
});
