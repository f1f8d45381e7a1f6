/*
 * Drives the registration screen through its labels and buttons, with the contact check replaced
 * by a spy. `answerCheck` decides what that request returns, `open` renders and waits for loading,
 * and `fill` enters valid data. The tests then compare the request body, the visible messages and
 * the route in front. Stored document types are rebuilt before each test, so one that clears
 * storage doesn't affect the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { ScreenDefaultProps } from '@/app/screen';
import { press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { clearAllAsyncStorage, setValueToAsyncStorage } from '@/core/store';
import * as dynamicLists from '@/services/dynamicLists';
import * as parameters from '@/services/parameters';
import { encriptarContrasena } from '@/services/passwordPolicy';
import * as verificationCodes from '@/services/verificationCodes';

import { Registro } from './Registro';

const PASSWORD = 'Otra*Clave2027';
/**
 * Already masked, as the contact check returns it; the screen passes both values on unchanged.
 */
const contact = { eMail: 'an*****@arvelia.example', movil: '300*****99' };

const check = jest.spyOn(verificationCodes, 'contractVerificationCode');
/**
 * Takes the two callback arguments, the answer and the error flag, and delivers them to each later
 * request until it is called again.
 */
const answerCheck = (...answer: [unknown, boolean]) =>
  check.mockImplementation(async (_body, callback) => callback(...answer));
/**
 * Replaced so that no event is reported, while the tests can still read the number that was
 * passed.
 */
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * The empty `act` lets the promises started on mount settle, so that tests begin with the loaded
 * form.
 */
async function open(params?: Parameters<typeof renderScreen<'Registro'>>[2]) {
  renderScreen('Registro', Registro, params);
  await act(async () => {});
}

/**
 * The label differs between sign-up and recovery, hence the parameter. The spaces around 77 check
 * that the number is trimmed before it is sent.
 */
function fill(label = 'Asigna nueva contraseña') {
  type('Número de documento', ' 77 ');
  type(label, PASSWORD);
  type('Confirmación contraseña', PASSWORD);
}

beforeEach(async () => {
  // Clears the recorded calls only; the next line sets the default successful answer again, in
  // case the previous test chose another.
  check.mockClear();
  answerCheck({ response: { responseCode: '0' }, data: [contact] }, false);
  await clearAllAsyncStorage();
  // Gives the screen a stored list of types, from which the labels of the codes are taken.
  await setValueToAsyncStorage('TiposDocumento', [
    { Code: 'CC', Label: 'CEDULA DE CIUDADANIA' },
    { Code: 'CE', Label: 'CEDULA DE EXTRANJERIA' },
  ]);
});

test('a new member accepts the policy, and then chooses where to send the code', async () => {
  await open({ params: { metodo: 'Registro' } });
  expect(report).toHaveBeenLastCalledWith(45);
  fill('Contraseña');
  // Everything except the checkbox is valid here, so the single 'Campo requerido.' belongs to it,
  // and no request may go out.
  await press('CONTINUAR');
  screen.getByText('Campo requerido.');
  expect(check).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('checkbox'));
  await press('CONTINUAR');
  const data = { documentType: 'CC', documentNumber: '77', methodContactMail: true, methodContactMovil: true };
  expect(check.mock.lastCall![0]).toEqual(data);
  // The checked fields appear twice, spread into the parameters and again under `data`. The
  // password must arrive encrypted.
  expect(routeInFront()).toEqual({
    name: 'SeleccionarEnvioCodigo',
    params: { ...data, ...contact, data, metodo: 'Registro', password: encriptarContrasena(PASSWORD), back: 'Registro' },
  });
});

test('without `metodo`, the screen recovers the password for the given document', async () => {
  await open({ params: { typeDocument: 'CE', numeroDocumento: '88' } });
  expect(report).toHaveBeenLastCalledWith(13);
  screen.getByText('Recuperar mi contraseña');
  screen.getByText('CEDULA DE EXTRANJERIA');
  expect(screen.queryByRole('checkbox')).toBeNull();
  // The document number isn't typed: '88' from the route has to reach the request through the
  // initial state of the form.
  type('Asigna nueva contraseña', PASSWORD);
  type('Confirmación contraseña', PASSWORD);
  await press('CONTINUAR');
  const document = { documentType: 'CE', documentNumber: '88' };
  expect(routeInFront().params).toMatchObject({ ...document, metodo: 'OlvidarContrasena' });
});

test('the form shows errors while the member types, and all of them after submitting', async () => {
  const mismatch = 'La contraseña actual no coincide. Verifica y vuelve a intentarlo.';
  const unsafe = 'Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo.';
  await open();
  type('Asigna nueva contraseña', 'Otra');
  screen.getByText(unsafe);
  type('Asigna nueva contraseña', PASSWORD);
  expect(screen.queryByText(unsafe)).toBeNull();
  type('Confirmación contraseña', PASSWORD);
  expect(screen.queryByText(mismatch)).toBeNull();
  // Only the password changes, yet the mismatch appears under the confirmation, because that error
  // is derived from both values.
  type('Asigna nueva contraseña', `${PASSWORD}8`);
  screen.getByText(mismatch);
  type('Confirmación contraseña', '');
  screen.getByText('Campo requerido');

  await press('CONTINUAR');
  // The two messages belong to the empty document number and the emptied confirmation. The text
  // with a full stop comes from the validator, unlike the one without it that is shown while
  // typing.
  expect(screen.getAllByText('Campo requerido.')).toHaveLength(2);
  // 21 characters exceed the limit of 20. The next entry has exactly 20 and is valid, which leaves
  // only the message of the confirmation.
  type('Número de documento', '1'.repeat(21));
  screen.getByText('El numero de caracteres supera el limite permitido.');
  type('Número de documento', '1'.repeat(20));
  expect(screen.getAllByText('Campo requerido.')).toHaveLength(1);
  expect(check).not.toHaveBeenCalled();
});

// Each row gives a name, the callback arguments and the expected message. The codes appear both as
// numbers and as strings, since the screen has to treat 0 and '0' alike. Code '8' comes without
// `data`, so it must be recognised before the contact is required.
test.each<[string, [unknown, boolean], string | RegExp]>([
  ['a failure', [{ status: 500 }, true], 'Error Interno'],
  ['an empty response', [null, false], 'Error Interno'],
  ['an unknown response code', [{ response: { responseCode: 3 }, data: [contact] }, false], 'Error Interno'],
  ['a response without contact details', [{ response: { responseCode: 0 }, data: [] }, false], 'Error Interno'],
  ['a response for an unknown member', [{ response: { responseCode: '8' } }, false], /Tus datos no coinciden/],
  ['a response without a phone', [{ response: { responseCode: 0 }, data: [{ ...contact, movil: '' }] }, false], /Los datos no coinciden/],
])('after %s, a message appears, and the member can retry', async (_case, answer, text) => {
  answerCheck(...answer);
  await open();
  fill();
  await press('CONTINUAR');
  screen.getByText(text);
  // The loading indicator has to be gone, or the member couldn't reach the form to retry.
  expect(screen.queryByRole('progressbar')).toBeNull();
  await press('CERRAR');
  await press('CONTINUAR');
  // Pressing the button again without typing sends a second request, which shows that the input
  // survived the failure.
  expect(check).toHaveBeenCalledTimes(2);
});

test('returning to the app loads new parameters and keeps the input', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const load = jest.spyOn(parameters, 'loadParameters');
  // `isSaved: false` stands for parameters that were loaded but not stored: they have to be in use
  // although the message appears.
  load.mockResolvedValue({ parameters: { NEW: 'value' }, isSaved: false });
  await open();
  type('Número de documento', '77');
  // The second argument of the last subscription is the listener, which the test calls directly in
  // place of a real change of state.
  const change = listen.mock.lastCall![1];
  await act(async () => change('background'));
  screen.getByText('Error Interno');
  expect(ScreenDefaultProps.stringConstants).toEqual({ NEW: 'value' });

  await press('CERRAR');
  // Now the refresh returns nothing, storage is empty and the list request fails. No message may
  // appear, and the earlier parameters and the typed number have to remain.
  load.mockResolvedValue(undefined);
  await clearAllAsyncStorage();
  jest.spyOn(dynamicLists, 'getDynamicListData').mockImplementation(async (_name, callback) => callback(null, true));
  await act(async () => change('active'));
  expect(screen.queryByText('Error Interno')).toBeNull();
  expect(ScreenDefaultProps.stringConstants).toEqual({ NEW: 'value' });
  expect(screen.getByLabelText('Número de documento')).toHaveProp('value', '77');
});

// The three exits have to behave alike, and 'CE' differs from the default 'CC', so a lost document
// type would show up.
test.each([
  ['the back button', async () => pressBack()],
  ['the arrow in the header', () => press('Volver')],
  ['the close button', () => press('Cerrar')],
])('%s leads to "Login" with the same document type', async (_case, leave) => {
  await open({ params: { typeDocument: 'CE' } });
  await leave();
  expect(routeInFront()).toEqual({ name: 'Login', params: { typeDocument: 'CE' } });
});
