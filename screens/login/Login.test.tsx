/*
 * Runs the login screen through its visible texts and roles, with the sign-in procedure, the
 * document types and the parameters replaced by spies. `beforeEach` restores a fixed start: fake
 * timers, working document types and empty storage. A test then sets the answers it needs, calls
 * `open`, and checks what appears and what `signIn` received. Answers that matter while still
 * pending are held back in promises that the test settles itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { handleIdleChange, type RouteParams } from '@/app/routes';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, getValueFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as backButton from '@/platform/backButton';
import * as dynamicLists from '@/services/dynamicLists';
import * as parameters from '@/services/parameters';

import type { BiometricSignIn } from './biometrics/BiometricSignIn';
import { Login } from './Login';
import * as procedure from './signIn';

/**
 * The mock prefix is required: Jest moves `jest.mock` above the imports and lets its factory refer
 * to outer variables with that prefix. These values keep the password field visible.
 */
const mockBiometrics = { hidesPassword: false, controls: null } as BiometricSignIn;
jest.mock('./biometrics/useBiometricSignIn', () => ({ useBiometricSignIn: () => mockBiometrics }));
jest.mock('@/services/tracking', () => ({ getTracking: async () => {} }));

/**
 * Remembering this member in storage is what makes the screen open the returning form.
 */
const persona = {
  // The insurer sometimes sends a number instead of a string.
  datosBasicosGenericos: { tipoIdentificacion: 'CE', numIdentificacion: 77 },
  personaNatural: { datosBasicos: { primerNombre: 'ANA LUCIA' } },
};
const types = [
  { Code: 'CC', Label: 'CEDULA DE CIUDADANIA' },
  { Code: 'CE', Label: 'CEDULA DE EXTRANJERIA' },
];

const list = jest.spyOn(dynamicLists, 'getDynamicListData');
/**
 * Passes the data and the error flag to the callback, and resolves with the callback's result.
 */
const answerList = (...answer: [unknown, boolean]) =>
  list.mockImplementation(async (_name, callback) => callback(...answer));
const signIn = jest.spyOn(procedure, 'signIn');
const loadParameters = jest.spyOn(parameters, 'loadParameters');

/**
 * The loading cover is recognised by its role, so these tests depend on its accessibility.
 */
const isLoading = () => screen.queryByRole('progressbar') !== null;

/**
 * Advancing by 0 ms lets the work that starts on mounting settle before the test goes on.
 */
async function open(params?: RouteParams['Login']) {
  renderScreen('Login', Login, { params });
  await advanceTimers(0);
}

// Storage has to be emptied, because saved document types or a remembered member would change what
// the next test opens. `mockReset` also removes the answers that a test gave to `signIn`, while
// `answerList` replaces those of `list`.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  signIn.mockReset();
  list.mockClear();
  loadParameters.mockReset().mockResolvedValue(undefined);
  answerList({ TiposDocumento: types }, false);
  await clearAllAsyncStorage();
});

test('a new member enters a document, and the document types load only once', async () => {
  await open({ showMessage: true });
  expect(isLoading()).toBe(false);
  expect(screen.queryByText('Inicia Sesión')).toBeNull();

  await act(async () => void fireEvent.press(screen.getByText('Cédula de Ciudadanía')));
  await act(async () => void fireEvent.press(screen.getByRole('radio', { name: 'CEDULA DE EXTRANJERIA' })));
  fireEvent.changeText(screen.getByLabelText('Número de documento'), '77');
  // The trailing space is deliberate. Text on the screen is trimmed before matching but the
  // searched string is not, hence the `trim` below.
  const errors = { documentNumber: 'Es muy largo.', password: 'Campo requerido. ' };
  signIn.mockResolvedValue({ next: 'form', errors });
  await press('INICIAR SESIÓN');
  const member = { documentType: 'CE', documentNumber: '77' };
  expect(signIn.mock.lastCall![0]).toMatchObject({ form: 'login', member });
  expect(isLoading()).toBe(false);
  for (const error of Object.values(errors)) expect(screen.getByText(error.trim())).toBeTruthy();

  // The types are now in storage, so opening the screen a second time leaves the number of
  // requests at one.
  expect(await getValueFromAsyncStorage('TiposDocumento')).toEqual(types);
  screen.unmount();
  await open();
  expect(list).toHaveBeenCalledTimes(1);
});

test.each<[string, unknown, boolean]>([
  ['a failure', null, true],
  ['an empty list', { TiposDocumento: [] }, false],
  ['rows without a name', { TiposDocumento: [null, { Code: 'CC', Label: null }] }, false],
])('after %s, each press on the document type loads the types again, and shows an error if that fails', async (_case, ...answer) => {
  // The first request fails while the screen opens, and that failure stays silent. The message
  // appears once the member asks for the list.
  answerList(...answer);
  await open();
  expect(screen.queryByText('Error Interno')).toBeNull();
  const touch = () => act(async () => void fireEvent.press(screen.getByText('Cédula de Ciudadanía')));
  await touch();
  expect(screen.getByText('Error Interno')).toBeTruthy();
  await press('CERRAR');

  // The next press requests the types again, which shows that the failed answer was not kept.
  answerList({ TiposDocumento: types }, false);
  await touch();
  expect(screen.getByRole('radio', { name: 'CEDULA DE EXTRANJERIA' })).toBeTruthy();
});

test('while the document types load, they are not requested again, and a failure does not replace an open message', async () => {
  // The mock replaces `fail` whenever the types are requested, so a call to it settles the latest
  // request.
  let fail = () => {};
  list.mockImplementation((_name, callback) => new Promise((resolve) => (fail = () => resolve(callback(null, true)))));
  signIn.mockResolvedValue({ next: 'form', message: 'block_count_attempts' });
  await open();
  await press('INICIAR SESIÓN');
  // This failure arrives while the message about the blocked account is open, which has to stay.
  await act(async () => fail());
  expect(screen.getByText('Cuenta bloqueada')).toBeTruthy();
  await press('CERRAR');

  const field = screen.getByText('Cédula de Ciudadanía');
  await act(async () => void fireEvent.press(field));
  await act(async () => void fireEvent.press(field));
  expect(isLoading()).toBe(true);
  // One request came from opening the screen and one from the first press. The second press found
  // that one still pending.
  expect(list).toHaveBeenCalledTimes(2);
  await act(async () => fail());
  expect(screen.getByText('Error Interno')).toBeTruthy();
});

test.each([
  ['by the idle timeout', true],
  ['by the member', false],
])('after a session that was ended %s, a remembered member only enters the password', async (_case, showMessage) => {
  // The photo is the bare prefix of a data URL, as for a member without a picture.
  await setMultiValuesFromAsyncStorage({ persona, foto_user: 'data:image/jpg;base64,' });
  await open({ showMessage, typeDocument: 'CE' });
  // The "Inicia Sesión" message belongs to the idle timeout, so it appears in the first case and
  // not in the second.
  expect(screen.queryByText('Inicia Sesión') !== null).toBe(showMessage);
  if (showMessage) await press('CERRAR');

  expect(screen.getByText('Hola, Ana Lucia')).toBeTruthy();
  signIn.mockResolvedValue({ next: 'form' });
  fireEvent.changeText(screen.getByLabelText('Contraseña'), 'secret');
  await press('INICIAR SESIÓN');
  // The stored number 77 has to reach `signIn` as a string.
  const member = { documentType: 'CE', documentNumber: '77' };
  expect(signIn.mock.lastCall![0]).toMatchObject({ form: 'returning', member, typedPassword: 'secret' });

  await press('Cambiar de cuenta');
  await advanceTimers(400);
  // Changing the account forgets the member, yet the document type from the route's parameters
  // carries over to the new form.
  expect(await getValueFromAsyncStorage('persona')).toBeNull();
  expect(screen.getByText('REGISTRARME')).toBeTruthy();
  expect(screen.getByText('CEDULA DE EXTRANJERIA')).toBeTruthy();
});

test('a double tap starts one sign-in, and the loading cover stays until it ends', async () => {
  await open();
  let fail = (_reason: Error) => {};
  signIn.mockReturnValue(new Promise((_resolve, reject) => (fail = reject)));
  const button = screen.getByRole('button', { name: 'INICIAR SESIÓN' });
  // Both presses share one `act`, so no render comes between them. Disabling the button through
  // state alone would be too late for the second press.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(isLoading()).toBe(true);
  await act(async () => fail(new Error()));
  expect(isLoading()).toBe(false);
  expect(screen.getByText('Error Interno')).toBeTruthy();
  await press('CERRAR');
  await press('INICIAR SESIÓN');
  // A failed attempt has to release the guard against double taps, or the member could not try
  // again.
  expect(signIn).toHaveBeenCalledTimes(2);
});

// Each row holds the message, whether recovery is offered, the button labels and the expected
// `metodo`. With a single label, `second` falls back to `first`, so 'CERRAR' is used for both.
test.each([
  ['block_count_attempts', true, ['OLVIDÉ MI CONTRASEÑA', 'ACEPTAR'], 'OlvidarContrasena'],
  ['changes_password_expired', true, ['OLVIDÉ MI CONTRASEÑA', 'CANCELAR'], 'OlvidarContrasena'],
  ['no_registered_login', false, ['REGISTRARSE AHORA', 'CANCELAR'], 'Registro'],
  ['msgErrorDataLogin', false, ['CERRAR'], undefined],
] as const)('the "%s" message has its own buttons', async (message, withForgot, [first, second = first], metodo) => {
  signIn.mockResolvedValue({ next: 'form', message, withForgot });
  await open({ typeDocument: 'CE' });
  await press('INICIAR SESIÓN');
  // Dismisses the message first. The other button must then be gone, and a new attempt brings it
  // back for the navigation check.
  await press(second);
  expect(screen.queryByRole('button', { name: first })).toBeNull();

  if (!metodo) return;
  await press('INICIAR SESIÓN');
  await press(first);
  await advanceTimers(400);
  expect(routeInFront()).toEqual({ name: 'Registro', params: { metodo, typeDocument: 'CE' } });
});

test('a refused password is cleared', async () => {
  signIn.mockResolvedValue({ next: 'form', message: 'datos_incorrectos', emptiesPassword: true });
  await open();
  fireEvent.changeText(screen.getByLabelText('Contraseña'), 'secret');
  await press('INICIAR SESIÓN');
  await press('CERRAR');
  expect(screen.getByLabelText('Contraseña')).toHaveProp('value', '');
  await press('INICIAR SESIÓN');
  // Checks the value that is sent as well as the field, because an empty field alone would not
  // prove that the old password is gone.
  expect(signIn.mock.lastCall![0].typedPassword).toBe('');
});

test('a typed password is cleared after the idle timeout', async () => {
  await open();
  fireEvent.changeText(screen.getByLabelText('Contraseña'), 'secret');
  // Calls the idle handler directly instead of letting the time run out.
  act(() => handleIdleChange(false));
  expect(screen.getByLabelText('Contraseña')).toHaveProp('value', '');
  signIn.mockResolvedValue({ next: 'form' });
  await press('INICIAR SESIÓN');
  expect(signIn.mock.lastCall![0].typedPassword).toBe('');
});

test('the parameters load when the screen opens, and when the member returns to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open();
  // Records the number of loads before each state change. The expected 1, 1, 2 means one load on
  // opening, none on going to the background and one on returning.
  const loads = [];
  for (const state of ['background', 'active'] as const) {
    loads.push(loadParameters.mock.calls.length);
    // Calls the listeners that the spy recorded, since the test has no real app state to change.
    await act(async () => listen.mock.calls.forEach(([, change]) => change(state)));
  }
  expect([...loads, loadParameters.mock.calls.length]).toEqual([1, 1, 2]);
});

test('the back button closes the app', async () => {
  // Replaced by an empty function, so the test can count the call without closing anything.
  const exitApp = jest.spyOn(backButton, 'exitApp').mockImplementation();
  await open();
  pressBack();
  expect(exitApp).toHaveBeenCalledTimes(1);
});
