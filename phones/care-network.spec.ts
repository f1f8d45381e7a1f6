/*
 * Tests the search for offices and the directory of doctors on simulated phones, with native
 * answers replaced to imitate missing Google services or a switch to another app.
 */
import { test } from './fixtures';
import { signIn } from './steps';

test('an office is shown on a map, even if the phone has no Google services', async ({ startPhone, platform }) => {
  // Passed in at the start, so that the answer is in place before the app first asks.
  const answers = { 'NativeRNFBTurboUtils.androidGetPlayServicesStatus': async () => ({ isAvailable: false }) };
  const phone = startPhone({ answers });
  await signIn(phone);
  await phone.press('Red de atención');
  await phone.press('Oficinas');
  await phone.press(/^Departamento/);
  await phone.press('BOGOTA D.C.');
  // This department's only city has the same name and is selected automatically, so the name appears twice.
  await phone.until(() => phone.texts.filter((text) => text === 'BOGOTA D.C.')[1]);
  await phone.press('BUSCAR');
  await phone.press('VER DETALLE');
  await phone.press('VER MAPA');
  // Without Google services, Android has to open a different map route from the one on iPhones.
  await phone.at(platform === 'ios' ? 'Map' : 'MapHMS');
  await phone.press('Cómo llegar');
  await phone.press('Volver');
  await phone.at('DetalleOficina');
});

test('the app asks for the location only after the member has returned from another app', async ({ startPhone }) => {
  const phone = startPhone();
  await signIn(phone);
  phone.answer('ExpoLocation.getForegroundPermissionsAsync', async () => {
    // Not awaited, so the permission answer can arrive while the app is on its way to the
    // background.
    void phone.toBackground();
    return { status: 'denied', granted: false, canAskAgain: true };
  });
  await phone.press('Red de atención');
  await phone.press('Directorio Médico');
  await phone.until(() => phone.isInBackground);
  await phone.toForeground();
  await phone.press('Pregúntame después');
});
