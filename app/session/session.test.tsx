/*
 * Tests the way from an accepted login answer to "Home" by running `useSessionStart` inside a
 * small "Login" screen. `signIn` merges a test's changes into a valid answer, renders that screen
 * and presses its text, which starts the session. The tests then look at the visible message, the
 * route stack and the stored values. Storage is emptied and the clock set back to `NOW` before
 * each test, while the `accept` spy is shared, so tests that count its calls clear it first.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { clearAllAsyncStorage, getMultipleValuesInAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { keyValueStore } from '@/platform/keyValueStore';
import * as network from '@/platform/network';
import * as account from '@/services/account';
import * as contracts from '@/services/contracts';
import type { LoginAnswer } from '@/services/types';

import { ObserverPhoto } from '../observers';
import { getRouteStack, handleIdleChange, navigationRef, type ScreenProps } from '../routes';
import { advanceTimers, press, renderScreen, routeInFront } from '../screen/renderScreen';
import { type CodeDeliveryParams, type SignedIn, useSessionStart } from '.';

const NOW = '2027-01-01T10:00:00-05:00';

const params = {
  documentType: 'CC',
  documentNumber: '12',
  password: 'cipher',
  activeBiometrics: true,
} as CodeDeliveryParams;

const contract = (numContrato: string, idRol: string | number) => ({
  numContrato,
  idRol,
  idProduct: '30',
  idPlan: '1',
});
/**
 * Role 14 is a number and role '2' a string on purpose of coverage: the first contract is filtered
 * out in either form, so only contract 8 gives access.
 */
const answer = {
  passwordReset: true,
  userId: 'CC12',
  persona: { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '12' } },
  contratos: [contract('7', 14), contract('8', '2')],
  urlImg: 'aGk=',
  firstAccess: 'N',
} as LoginAnswer;

let accepted: SignedIn;
const beforeHome = jest.fn(async () => {});

/**
 * Starts as 'loading' and changes to 'ready' only when the hook calls `setLoading(false)`, which
 * makes the loading state visible to the tests.
 */
function SignIn({ navigation }: ScreenProps<'Login'>) {
  const [isLoading, setLoading] = useState(true);
  const { startSession, notices } = useSessionStart({ navigation, setLoading });
  return (
    <>
      <Text onPress={() => startSession(accepted)}>{isLoading ? 'loading' : 'ready'}</Text>
      {notices}
    </>
  );
}

async function signIn(changes: object = {}) {
  accepted = { login: { ...answer, ...changes }, params, beforeHome };
  renderScreen('Login', SignIn);
  // The asynchronous `act` lets the chain of awaited storage steps run before the test goes on.
  await act(async () => void fireEvent.press(screen.getByText('loading')));
}

const stored = (...keys: string[]) => getMultipleValuesInAsyncStorage(keys);
const TERMS = 'Actualización de Términos y políticas de privacidad';

const accept = jest.spyOn(account, 'updateTerms');
/**
 * Calls back at once with the error flag in second place, where `acceptTerms` reads it.
 */
const answerTerms = (isError: boolean) =>
  accept.mockImplementation(async (_body, callback) => callback(null, isError));

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(NOW) });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(contracts, 'getTipoRegimen').mockResolvedValue();
  await clearAllAsyncStorage();
});

test('"Home" opens as the only route, and the session is stored', async () => {
  await signIn();
  const entry = { activeBiometrics: true, passwordEncrypted: 'cipher' };
  // A stack with "Home" alone means that going back can't lead to "Login".
  expect([routeInFront(), getRouteStack()]).toEqual([{ name: 'Home', params: entry }, ['Home']]);
  expect(beforeHome).toHaveBeenCalled();

  const keys = ['numContrato', 'contratosLogin', 'contratoSeleccionado', 'foto_user', 'identificacion', 'lastTime'];
  const { lastTime, ...others } = await stored(...keys);
  // Compared as points in time, because the stored text may be written with another UTC offset
  // than `NOW`.
  expect(Date.parse(lastTime)).toBe(Date.parse(NOW));
  // The strings '7' and '12' are read back as the numbers 7 and 12.
  expect(others).toEqual({
    numContrato: 7,
    contratosLogin: [answer.contratos[1]],
    contratoSeleccionado: answer.contratos[1],
    foto_user: 'data:image/jpg;base64,aGk=',
    identificacion: 12,
  });
  expect(ObserverPhoto.photo).toBe(others.foto_user);
});

test('a restart does not resume a session that could not be stored', async () => {
  // Each write to the device fails, yet `persona` can still be read below. Only `lastTime` is
  // missing, because `storeLastTime` skips it when the pending writes did not succeed.
  const store = jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error());
  await signIn();
  store.mockRestore();
  expect(routeInFront().name).toBe('Home');
  expect(await stored('persona', 'lastTime')).toEqual({ persona: answer.persona, lastTime: null });
});

describe('"Home" does not open yet with', () => {
  // If this time were still stored after the sign-in, a restart would skip the message.
  beforeEach(() => setObjectFromAsyncStorage('lastTime', NOW));
  // Runs after each case of this group, so all of them prove that the old time was removed.
  afterEach(async () => expect(await stored('lastTime')).toEqual({ lastTime: null }));

  // The first two cases end with an empty list of contracts. 'X' is neither 'N' nor 'Y', and the
  // missing `persona` makes `storeSession` throw, which `startSession` turns into the general
  // error.
  test.each([
    ['no contract that gives access', { contratos: [contract('7', '5')] }, 'Usuario no activo', 'CERRAR'],
    ['no contract at all', { contratos: undefined }, 'Usuario no activo', 'CERRAR'],
    ['an unknown `firstAccess`', { firstAccess: 'X' }, 'Error Interno', 'CERRAR'],
    ['an incomplete response', { persona: undefined }, 'Error Interno', 'CERRAR'],
  ])('%s', async (_case, changes, title, button) => {
    await signIn(changes);
    expect(screen.getByText(title)).toBeTruthy();
    await press(button);
    expect(screen.queryByText(title)).toBeNull();
    expect(screen.getByText('ready')).toBeTruthy();
  });

  test.each([
    ["the message's button", () => press('ACEPTAR')],
    ['the back button', async () => fireEvent(screen.getByText(/debes cambiar la contraseña/), 'requestClose')],
  ])('a mandatory password change, and %s opens the form', async (_case, leave) => {
    // A string here, while the valid answer has a boolean; the hook compares both as text.
    await signIn({ passwordReset: 'false' });
    await leave();
    await advanceTimers(400);
    expect(routeInFront()).toEqual({ name: 'Registro', params: { typeDocument: 'CC', numeroDocumento: '12' } });
    // The password check returns before `storeSession`, so no personal data has been stored.
    expect(await stored('persona')).toEqual({ persona: null });
  });
});

describe('new terms', () => {
  test('can be read, and the message stays until they are accepted', async () => {
    await signIn({ firstAccess: 'Y' });
    await act(async () => void fireEvent.press(screen.getByText('Términos y Condiciones ')));
    expect(screen.queryByText(TERMS)).toBeNull();
    await advanceTimers(400);
    expect(routeInFront().name).toBe('Terminos');
    // The sign-in is still pending, so the message returns as soon as this screen has the focus
    // again.
    act(() => navigationRef.goBack());
    expect(screen.getByText(TERMS)).toBeTruthy();

    fireEvent(screen.getByText(TERMS), 'requestClose');
    expect(screen.getByText(TERMS)).toBeTruthy();

    answerTerms(true);
    await press('ACEPTAR');
    expect(screen.getByText('Error Interno')).toBeTruthy();
    await press('CERRAR');
    expect(screen.getByText(TERMS)).toBeTruthy();

    // Applies to one call only, so the next attempt is online again.
    jest.spyOn(network, 'isOnline').mockResolvedValueOnce(false);
    await press('ACEPTAR');
    expect(screen.getByText('El dispositivo no tiene conexión a internet')).toBeTruthy();
    await press('CERRAR');

    answerTerms(false);
    // Forgets the failed attempt above, so that the count below covers the double press alone.
    accept.mockClear();
    // Looked up once before pressing, because the first press hides the message and its buttons.
    const button = screen.getByRole('button', { name: 'ACEPTAR' });
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await advanceTimers(400);
    // Two presses lead to one request, since the second arrives while the first is still being
    // handled.
    expect(accept.mock.calls.map(([body]) => body)).toEqual([params]);
    expect(getRouteStack()).toEqual(['Home']);
  });

  test("can't be accepted after the idle limit", async () => {
    await signIn({ firstAccess: 'Y' });
    // Locks the session while the terms are on screen. Accepting then has to open "Login" without
    // sending a request.
    handleIdleChange(false);
    accept.mockClear();
    await press('ACEPTAR');
    await advanceTimers(400);
    expect([routeInFront(), accept.mock.calls]).toEqual([{ name: 'Login', params: { showMessage: true } }, []]);
  });

  test('end the session if the member refuses them', async () => {
    await setObjectFromAsyncStorage('deviceID', 'phone');
    await signIn({ firstAccess: 'Y' });
    await press('CANCELAR');
    await advanceTimers(400);
    // Logging out removes the member's data but keeps the identifier of the device.
    expect(await stored('persona', 'deviceID')).toEqual({ persona: null, deviceID: 'phone' });
    expect(screen.queryByText(TERMS)).toBeNull();
  });
});
