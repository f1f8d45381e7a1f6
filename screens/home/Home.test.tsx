/*
 * Tests the home screen: its tiles, the password warning, the offer of biometric sign-in and the
 * question before closing. `openHome` stores a session, renders the screen and advances the fake
 * timers until the content is there, so the tests differ in the stored values and route parameters
 * they pass. Storage is cleared before each test but not within one, which lets a test reopen the
 * screen and find what it saved earlier.
 */
import { screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import type { RouteParams } from '@/app/routes';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { FirebaseEventLogger } from '@/core/analytics';
import { clearAllAsyncStorage, GlobalData, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as biometry from '@/platform/biometryType';
import * as credentials from '@/services/credentials';

import { Home } from './Home';

const WARNING = '¡Advertencia! Tu contraseña está próxima a expirar';
const OFFER = '¡Verifica tu identidad!';

const inKeychain = jest.spyOn(credentials, 'inKeychain');
/**
 * A spy without a result runs the real code. The tests that need an outcome from this one or the
 * next queue it for single calls.
 */
const savePass = jest.spyOn(credentials, 'savePass');
const removeFormerPass = jest.spyOn(credentials, 'removeFormerPass');
const report = jest.spyOn(FirebaseEventLogger, 'reportarRegisterSecureDeviceBiometric').mockResolvedValue();


/**
 * `stored` overrides the defaults. The default contract list is empty but present, which is enough
 * to stay on `Home`; null stands for no list.
 */
async function openHome(stored: object = {}, params?: RouteParams['Home']) {
  await setMultiValuesFromAsyncStorage({
    contratosLogin: [],
    tipoDocumento: 'CC',
    identificacion: '0123',
    ...stored,
  });
  renderScreen('Home', Home, { params });
  // Lets the storage reads finish. The 300 ms need a step of their own, because `Home` starts that
  // timer only after the reads.
  await advanceTimers(0);
  await advanceTimers(300);
}

/**
 * The password that is not empty makes `Home` consider the offer at all.
 */
const afterSignIn = { activeBiometrics: true, passwordEncrypted: 'cipher' };

beforeEach(async () => {
  jest.useFakeTimers();
  await clearAllAsyncStorage();
  inKeychain.mockResolvedValue(false);
  jest.spyOn(biometry, 'biometryType').mockResolvedValue('FaceID');
});

test('without a stored contract list, "Login" opens without a message', async () => {
  // A warning and an offer are both due here, so the test shows that the missing list takes
  // precedence.
  await openHome({ contratosLogin: null, valityDays: 1 }, afterSignIn);
  expect(routeInFront()).toEqual({ name: 'Login', params: undefined });
});

describe('tiles', () => {
  test.each([
    ['Citas', 'Citas'],
    ['Certificados', 'InicioCertificados'],
    ['Resultados Médicos', 'InicioResultadosMedicos'],
    ['Autorizaciones', 'InicioAutorizaciones'],
    ['Red de atención', 'RedAtencion'],
    ['Mi centro médico y odontológico', 'MiCentroMedicoYOdontologico', { backScreen: 'Home' }],
  ])('"%s" opens "%s"', async (title, name, params = undefined) => {
    await openHome();
    await press(title);
    // Together with the single millisecond below, this pins the delay to exactly 500 ms after the
    // tap.
    await advanceTimers(499);
    expect(routeInFront().name).toBe('Home');
    await advanceTimers(1);
    expect(routeInFront()).toEqual({ name, params });
  });

  test('only the first of two quick taps counts', async () => {
    await openHome();
    await press('Certificados');
    await press('Red de atención');
    // Long enough for either tile to open, so the second tap was dropped and is not merely late.
    await advanceTimers(1000);
    expect(routeInFront().name).toBe('InicioCertificados');
  });
});

describe('the warning that the password expires', () => {
  // The limit of seven days is inclusive, and zero days still count. The empty string and null are
  // listed because `Number` turns both into 0, which would look like a password that expires
  // today.
  test.each([
    [7, true],
    [0, true],
    [8, false],
    ['pronto', false],
    ['', false],
    [null, false],
  ])('appears with %s days left: %s', async (valityDays, isShown) => {
    await openHome({ valityDays });
    expect(screen.queryByText(WARNING) !== null).toBe(isShown);
    if (isShown) expect(screen.getByText(new RegExp(`expirará en ${valityDays} día`))).toBeTruthy();
  });

  test('leads to the password change', async () => {
    await openHome({ valityDays: 3 });
    await press('OLVIDÉ MI CONTRASEÑA');
    await advanceTimers(400);
    expect(routeInFront()).toEqual({ name: 'EditarPassword', params: undefined });
  });

  test('stays hidden for the rest of the day after being dismissed', async () => {
    jest.setSystemTime(new Date(2027, 0, 1, 8));
    await openHome({ valityDays: 3 });
    await press('CANCELAR');
    expect(screen.queryByText(WARNING)).toBeNull();
    // Hour 24 rolls over to midnight of January 2. The warning is back then, 16 hours after it was
    // dismissed at 8, so the calendar day counts and not a span of 24 hours.
    for (const [hour, isShown] of [
      [23, false],
      [24, true],
    ] as const) {
      screen.unmount();
      jest.setSystemTime(new Date(2027, 0, 1, hour));
      // Passes no `valityDays`, because the 3 stored by the first opening is still there.
      await openHome();
      expect(screen.queryByText(WARNING) !== null).toBe(isShown);
    }
  });
});

describe('the offer of biometric sign-in', () => {
  test('appears before the password warning, and can be retried after a failure', async () => {
    // The first attempt to save fails and the second succeeds.
    savePass.mockRejectedValueOnce(new Error()).mockResolvedValueOnce({ service: 'entry' });
    await openHome({ valityDays: 3 }, afterSignIn);
    expect(screen.queryByText(WARNING)).toBeNull();

    await press('PERMITIR');
    expect(report).not.toHaveBeenCalled();
    // Closes the failure message. The offer is still there for another attempt.
    await press('CERRAR');
    await press('PERMITIR');
    // The document comes from storage, and the password from the route parameters.
    expect(savePass).toHaveBeenLastCalledWith({ documentType: 'CC', documentNumber: '0123', password: 'cipher' });
    expect(report).toHaveBeenCalledWith({ motivo: 'FaceID', otroMotivo: 'true', sistemaOperativo: 'ios' });

    // Closing the success message ends the offer and lets the waiting warning appear.
    await press('CERRAR');
    expect(screen.getByText(WARNING)).toBeTruthy();
  });

  test('appears if an app update has removed the saved password', async () => {
    // With `activeBiometrics` false, this result is what brings up the offer.
    removeFormerPass.mockResolvedValueOnce(true);
    await openHome({}, { ...afterSignIn, activeBiometrics: false });
    expect(screen.getByText(OFFER)).toBeTruthy();
  });

  // Each row takes away one condition for the offer and keeps it from appearing.
  test.each([
    ['the password is saved already', true, afterSignIn],
    ['the member did not ask for it', false, { ...afterSignIn, activeBiometrics: false }],
    ['the member has not just signed in', false, undefined],
  ])('does not appear if %s', async (_case, isSaved, params) => {
    inKeychain.mockResolvedValue(isSaved);
    await openHome({}, params);
    expect(screen.queryByText(OFFER)).toBeNull();
  });
});

test('the back button asks before it closes the app', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await openHome();
  pressBack();
  await advanceTimers(0);
  // Leaves out the buttons, which hold a function, and compares the title and the text.
  expect(alert.mock.lastCall!.slice(0, 2)).toEqual(['Espera!', '¿Estás seguro de que quieres salir?']);
  expect(routeInFront().name).toBe('Home');
});

test('the "Citas" tile opens the new appointment page as soon as that page is enabled', async () => {
  await openHome();
  // Added after the screen has rendered, so the tile has to pick up the new value without being
  // opened again.
  GlobalData.addStringConstants({ MOSTRAR_OPCION_CITAS_NUEVO: 'true' });
  await press('Citas');
  await advanceTimers(500);
  expect(routeInFront().name).toBe('Citasnew');
});
