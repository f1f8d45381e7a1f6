/*
 * Takes a member through removing a device, adding this phone with a code, and the failures on the
 * way, with spies in place of the services. Fake timers control the delays before a reload and
 * before a code can be requested again. `open` clears the calls of the first load, so the tests
 * count only later ones. Storage and the default answers are set up again before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { advanceTimers, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import type { Position } from '@/platform/position';
import * as credentials from '@/services/credentials';
import * as registration from '@/services/deviceRegistration';
import * as location from '@/services/location';
import * as secureDevices from '@/services/secureDevices';

import { MisDispositivosSeguros } from './MisDispositivosSeguros';

/**
 * The leading zero would be lost if the document number were ever handled as a number. `member` is
 * the same person in the form that the services take.
 */
const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '0123' };
const member = { documentType: 'CC', documentNumber: '0123' };
const UNKNOWN = 'Ubicación, no definida';

const device = (id: string, nombre: string, ciudad = 'Bogotá'): secureDevices.SecureDeviceRecord => ({
  id,
  nombre,
  tipo: 'APP',
  sistemaOperativo: 'android-14',
  expanded: false,
  info: { ciudad, pais: 'Colombia', plataforma: 'APP', primerAcceso: '', ultimaActualizacion: '', direccionIP: '' },
});

const list = jest.spyOn(secureDevices, 'getInSecureDevice');
const remove = jest.spyOn(secureDevices, 'deleteSecureDevice');
/**
 * `clearAllMocks` forgets calls but keeps implementations, so this answer holds for the whole
 * file.
 */
const forgetPassword = jest.spyOn(credentials, 'deletePass').mockResolvedValue();
const locate = jest.spyOn(location, 'getLocationBiometrics');
const sendCode = jest.spyOn(registration, 'sendRegistrationCode');
const register = jest.spyOn(registration, 'registerThisPhone');

const position = { coords: { latitude: 4.6, longitude: -74.1 } } as Position;

const button = (name: string) => screen.getByRole('button', { name });
/** Presses the button twice, as members with trembling hands do. */
async function press(name: string) {
  // The button is looked up once, so the second press still goes to it even if the first one has
  // closed its dialog.
  const pressed = button(name);
  await act(async () => {
    fireEvent.press(pressed);
    fireEvent.press(pressed);
  });
}

async function open(devices?: secureDevices.SecureDeviceRecord[]) {
  // Without devices, the answer has no list at all, which the screen treats as a failed load. An
  // empty array is a successful load with nothing to show.
  list.mockResolvedValue(devices ? { statusCode: 200, dispositivos: devices } : { statusCode: 500 });
  renderScreen('DispositivosSeguros', MisDispositivosSeguros);
  await advanceTimers(0);
  list.mockClear();
}

async function expectReload() {
  // The screen waits 500 ms before it replaces itself, so 600 ms is enough. Exactly one call also
  // shows that the double tap did not reload twice.
  await advanceTimers(600);
  expect(list).toHaveBeenCalledTimes(1);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await clearAllAsyncStorage();
  const contacts = { verification_code_phone: '300***12', verification_code_email: 'ana***@example.com' };
  const document = { tipoDocumento: 'CC', identificacion: '0123' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos }, ...document, ...contacts });
  // Needed before each test because a rejection set with `mockRejectedValue` would otherwise carry
  // over to the next one.
  locate.mockResolvedValue(position);
  sendCode.mockResolvedValue(true);
});

test.each([
  ['this phone', true, true],
  ['this phone, even without a response', true, false],
  ['another device', false, true],
])('the member can remove %s', async (_case, isThisPhone, isAnswered) => {
  // The list contains the id that this phone really uses for the member, so the screen recognises
  // it and disables the button for adding it.
  const own = await credentials.getUuidApp(member);
  await open([device(own, 'Pixel', UNKNOWN), device('other', 'Galaxy')]);
  expect(button('AGREGAR ESTE DISPOSITIVO')).toBeDisabled();

  fireEvent.press(screen.getByText('Pixel'));
  expect(screen.getByText(UNKNOWN)).toBeTruthy();
  // Opening the second card closes the first, so its place disappears. When this phone is to be
  // removed, its card must be opened again below, since the delete button belongs to the open
  // card.
  fireEvent.press(screen.getByText('Galaxy'));
  expect(screen.queryByText(UNKNOWN)).toBeNull();
  expect(screen.getByText('Bogotá, Colombia')).toBeTruthy();
  if (isThisPhone) fireEvent.press(screen.getByText('Pixel'));

  await press('ELIMINAR DISPOSITIVO');
  // After a failed deletion the screen looks at a new list. Both devices are still on it, so an
  // error appears.
  remove.mockResolvedValueOnce(false);
  await press('ACEPTAR');
  expect(screen.getByText('Error Interno')).toBeTruthy();
  await press('CERRAR');

  await press('ELIMINAR DISPOSITIVO');
  remove.mockResolvedValue(isAnswered);
  // Here the deletion reports failure too, but the new list no longer has the phone, which counts
  // as removed.
  if (!isAnswered) list.mockResolvedValueOnce({ statusCode: 200, dispositivos: [device('other', 'Galaxy')] });
  await press('ACEPTAR');
  expect(remove).toHaveBeenCalledTimes(2);
  expect(remove).toHaveBeenLastCalledWith({ ...member, macDevice: isThisPhone ? own : 'other', company: '2' });
  // The saved password is tied to this phone's registration, so removing another device must leave
  // it alone.
  expect(forgetPassword).toHaveBeenCalledTimes(isThisPhone ? 1 : 0);
  const name = isThisPhone ? 'Pixel' : 'Galaxy';
  expect(screen.getByText(`El dispositivo ${name} ha sido eliminado exitosamente`)).toBeTruthy();
  // Checking the removal may have loaded the list already; only the reload after closing the
  // message should count.
  list.mockClear();
  await press('ACEPTAR');
  await expectReload();
});

test('if the list fails to load, a message appears, and the back button leads to "Home"', async () => {
  await open();
  expect(screen.getByText('Error Interno')).toBeTruthy();
  await press('CERRAR');
  // With no list, the phone is not known to be registered, so adding it stays possible.
  expect(button('AGREGAR ESTE DISPOSITIVO')).toBeEnabled();
  pressBack();
  expect(routeInFront().name).toBe('Home');
});

async function askForCode() {
  await press('AGREGAR ESTE DISPOSITIVO');
  expect(button('ACEPTAR')).toBeDisabled();
  // Pressed once, because a double press on a toggle could undo itself.
  fireEvent.press(screen.getByRole('checkbox'));
  await press('ACEPTAR');
}
const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Código de confirmación'), code);

test('this phone is registered with a code, which can be corrected and requested again', async () => {
  await open([]);
  await askForCode();
  expect(screen.getByRole('radio', { name: '300***12' })).toBeChecked();
  fireEvent.press(screen.getByRole('radio', { name: 'ana***@example.com' }));
  await press('ENVIAR');
  expect(screen.getByText('Revisa tu correo')).toBeTruthy();

  type('12345');
  // Five digits are rejected in the dialog itself; the count of `register` calls below confirms
  // that they were not sent.
  await press('ACEPTAR');
  expect(screen.getByText('Campo requerido.')).toBeTruthy();

  type('999999');
  register.mockResolvedValueOnce('refused');
  await press('ACEPTAR');
  expect(screen.getByText('Codigo Invalido')).toBeTruthy();
  await press('CERRAR');
  // A refused code is cleared, so the member can type a new one at once.
  expect(screen.getByLabelText('Código de confirmación')).toHaveProp('value', '');

  expect(button('No recibí el código de confirmación')).toBeDisabled();
  // A new code can be requested only after a wait, which is over after 60 seconds.
  await advanceTimers(60_000);
  await press('No recibí el código de confirmación');
  // Both codes went to the e-mail address, for which the argument is `false`.
  expect(sendCode.mock.calls).toEqual([[false], [false]]);

  type('123456');
  register.mockResolvedValueOnce('failed');
  await press('ACEPTAR');
  expect(screen.getByText('Error Interno')).toBeTruthy();
  await press('CERRAR');
  register.mockResolvedValueOnce('registered');
  // The code is not typed again: after a failure, unlike a refusal, it stays in the field.
  await press('ACEPTAR');
  // One call each for the refused, the failed and the successful attempt, despite the double taps.
  expect(register).toHaveBeenCalledTimes(3);
  expect(register).toHaveBeenLastCalledWith({ ...member, position, verificationCode: '123456' });
  expect(screen.getByText('Dispositivo registrado')).toBeTruthy();
  await press('CERRAR');
  await expectReload();
});

test('if only one contact is on record, it is preselected', async () => {
  // Removes the phone number stored by `beforeEach`, which leaves only the e-mail address.
  await setMultiValuesFromAsyncStorage({ verification_code_phone: null });
  await open([]);
  await askForCode();
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  expect(screen.getByRole('radio')).toBeChecked();
  await press('ENVIAR');
  expect(sendCode).toHaveBeenCalledWith(false);
});

// Only a plain refusal offers "NO PERMITIR"; the other two failures can just be closed.
test.each([
  ['is refused', 'denied', 'NO PERMITIR'],
  ['is refused for good', 'never_ask_again', 'CERRAR'],
  ['is not found', 'No position was found in time.', 'CERRAR'],
])('if the position %s, the member returns to the list', async (_case, failure, answer) => {
  await open([]);
  await askForCode();
  locate.mockRejectedValue(new Error(failure));
  await press('ENVIAR');
  expect(screen.getByText('No se puede registrar')).toBeTruthy();
  await press(answer);
  await expectReload();
  // The position is determined before a code is requested, so no code is sent in vain.
  expect(sendCode).not.toHaveBeenCalled();
});

test('after refusing location access at the code entry, the member can still allow it', async () => {
  await open([]);
  await askForCode();
  await press('ENVIAR');
  type('123456');
  // Set after "ENVIAR", so the first position is found and only the one at the code entry fails.
  // "PERMITIR" then tries again and gets the default position, with the typed code still in use.
  locate.mockRejectedValueOnce(new Error('denied'));
  register.mockResolvedValue('registered');
  await press('ACEPTAR');
  await press('PERMITIR');
  expect(register).toHaveBeenCalledWith({ ...member, position, verificationCode: '123456' });
});
