/*
 * Renders the code entry screen with its real hooks and flows, and spies on the services below
 * them, so a test can check what is sent, which message appears and which route ends up in front.
 * The spies are shared by the whole module, and their recorded calls and default answers are set
 * again before each test. A test prepares its answers first, then opens the screen, because
 * opening it already starts the offer or the first code request. After that it types, presses and
 * closes dialogs as a member would, and moves the fake clock where a route change or the countdown
 * needs time.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { handleIdleChange } from '@/app/routes';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import type { CodeDeliveryParams } from '@/app/session';
import { FirebaseEventLogger } from '@/core/analytics';
import { NoResponseError } from '@/core/requests';
import {
  clearAllAsyncStorage,
  getObjectFromAsyncStorage,
  setMultiValuesFromAsyncStorage,
  setObjectFromAsyncStorage,
} from '@/core/store';
import * as network from '@/platform/network';
import type { Position } from '@/platform/position';
import * as account from '@/services/account';
import * as contracts from '@/services/contracts';
import { getUuidApp } from '@/services/credentials';
import * as deviceRegistration from '@/services/deviceRegistration';
import * as location from '@/services/location';
import * as signInService from '@/services/signIn';
import * as codes from '@/services/verificationCodes';

import { IngresarCodigoConfirmacion } from './IngresarCodigoConfirmacion';

const member = { documentType: 'CC', documentNumber: '12' };
const channel = { methodContactMail: false, methodContactMovil: true };
/**
 * The contact channels occur twice. The heading reads the outer ones, while the code request reads
 * those in `data`. `open` merges its changes into the outer level alone, so a changed channel
 * there alters the heading but not the request.
 */
const params: CodeDeliveryParams = {
  ...member,
  ...channel,
  metodo: 'Login',
  eMail: 'a@b.example',
  movil: '300',
  password: 'cipher',
  data: { ...member, ...channel, password: '' },
  back: 'Login',
  activeBiometrics: true,
};
/**
 * A sign-in that goes straight to "Home": `passwordReset: true` means that no new password is due,
 * and `firstAccess: 'N'` that the terms have been accepted before.
 */
const login = {
  passwordReset: true,
  userId: 'CC12',
  persona: { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '12' } },
  contratos: [{ numContrato: '7', idRol: '2', idProduct: '30', idPlan: '1' }],
  firstAccess: 'N',
};
const position = { coords: { latitude: 4, longitude: -74 } } as Position;

/**
 * A spy without an implementation still calls the real function. `sendCode`, `logIn` and
 * `reportPhone` get a default before each test. A test that reaches one of the others has to give
 * it an answer itself.
 */
const sendCode = jest.spyOn(codes, 'verificationCode');
const logIn = jest.spyOn(signInService, 'logIn');
const signUp = jest.spyOn(account, 'registrarUsuario');
const acceptTerms = jest.spyOn(account, 'updateTerms');
const recover = jest.spyOn(account, 'updatePassword');
const registerPhone = jest.spyOn(deviceRegistration, 'registerThisPhone');
const locate = jest.spyOn(location, 'getLocationBiometrics');
const reportPhone = jest.spyOn(FirebaseEventLogger, 'reportarRegisterSecureDeviceBiometric');

/**
 * Imitates a service that reports through a callback. The request is ignored here, but the spy
 * records it. `answer(null, true)` is a failure without a body, `answer({})` a success with an
 * empty one.
 */
const answer =
  (body: unknown, isError = false) =>
  async (_request: unknown, callback: (body: unknown, isError: boolean) => void) =>
    callback(body, isError);
/**
 * A refusal by code is not flagged as an error: `coded(3)` calls back with `{ response: {
 * responseCode: 3 } }` and `isError` false, so the flow has to read the code to notice it.
 */
const coded = (responseCode: unknown) => answer({ response: { responseCode } });

/**
 * The event climbs from the text to the nearest ancestor that handles `onRequestClose`, so the
 * text selects which dialog is closed. On Android, the back button closes a modal through the same
 * handler.
 */
const goBack = (text: string | RegExp) => act(async () => void fireEvent(screen.getByText(text), 'requestClose'));
const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Código de confirmación'), code);

const OFFER = '¿Registrar dispositivo seguro?';
const WARNING = /^No podrás activar el ingreso/;
const AGAIN = 'No recibí el código de confirmación';

/**
 * The changes are spread last, so even an explicit `undefined` wins: `open({ movil: undefined })`
 * removes the phone number. Advancing by 0 ms lets the work started on mount settle before the
 * test looks at the screen.
 */
async function open(changes: Partial<CodeDeliveryParams> = {}) {
  renderScreen('IngresarCodigoConfirmacion', IngresarCodigoConfirmacion, { params: { ...params, ...changes } });
  await advanceTimers(0);
}

async function enter(button: string, code = '123456') {
  type(code);
  await press(button);
}

/**
 * Call this after setting up `locate`, because accepting leads on to the search for the position,
 * and its result decides which dialog comes next.
 */
async function acceptOffer() {
  fireEvent.press(screen.getByRole('checkbox', { name: 'Aceptar Términos y Condiciones' }));
  await press('SI');
}

beforeEach(async () => {
  // This forgets the recorded calls but keeps the implementations, so the defaults below also
  // replace what an earlier test has set permanently.
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(contracts, 'getTipoRegimen').mockResolvedValue();
  sendCode.mockImplementation(answer({}));
  logIn.mockImplementation(answer({ data: [login] }));
  reportPhone.mockResolvedValue();
  // A reminder choice or a remembered member left by one test would otherwise decide whether the
  // next one sees the offer or the extra hint.
  await clearAllAsyncStorage();
});

describe('the one-time code', () => {
  test('is requested immediately if there is no offer to register the phone, and is sent to the selected contact', async () => {
    // With "active" stored for this member, `shouldOfferRegistration` answers false. The case
    // without changes, a plain "Login", depends on this to request its code without a question.
    await setObjectFromAsyncStorage('dontAskAgainByUser', { [await getUuidApp(member)]: 'active' });
    for (const changes of [{}, { inSecureDevice: true }, { metodo: 'Registro' }, { metodo: 'OlvidarContrasena' }]) {
      await open(changes as Partial<CodeDeliveryParams>);
      expect(sendCode.mock.lastCall![0]).toEqual({ ...member, ...channel });
      expect(screen.getByText('Revisa tu celular')).toBeTruthy();
      screen.unmount();
    }
    expect(sendCode).toHaveBeenCalledTimes(4);

    await open({ inSecureDevice: true, methodContactMail: true, methodContactMovil: false });
    expect(screen.getByText('Revisa tu correo electrónico')).toBeTruthy();
  });

  test('can be requested again after a minute, or immediately if none was sent', async () => {
    // The failed request leaves `isSent` false. This is why the heading changes, no countdown is
    // shown and the link can be pressed at once.
    sendCode.mockImplementationOnce(answer(null, true));
    await open({ inSecureDevice: true });
    await press('CERRAR');
    expect(screen.getByText('No pudimos confirmar el envío')).toBeTruthy();
    expect(screen.queryByRole('timer')).toBeNull();
    await press(AGAIN);
    expect(screen.getByText('Revisa tu celular')).toBeTruthy();
    expect(screen.getByRole('button', { name: AGAIN })).toBeDisabled();
    await advanceTimers(60_000);
    await press(AGAIN);
    // One request failed on opening, one was repeated at once, and one followed after the minute.
    expect(sendCode).toHaveBeenCalledTimes(3);
  });

  test('is submitted only once, and only if it has six digits', async () => {
    await open({ inSecureDevice: true });
    // Five digits count as a missing code, while "12a456" has the right length and fails because
    // of the letter. Both stop in `verify`, before a flow starts.
    await enter('INICIAR SESIÓN', '12345');
    expect(screen.getByText('Campo requerido.')).toBeTruthy();
    await enter('INICIAR SESIÓN', '12a456');
    expect(screen.getByText('Ingresa solo números.')).toBeTruthy();
    expect(logIn).not.toHaveBeenCalled();

    type('123456');
    expect(screen.queryByText('Ingresa solo números.')).toBeNull();
    const button = screen.getByRole('button', { name: 'INICIAR SESIÓN' });
    // Both presses happen within one `act`, so the second can arrive before the button is rendered
    // as disabled. It has to be dropped by the guard around `run`.
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(logIn).toHaveBeenCalledTimes(1);
    expect(routeInFront().name).toBe('Home');
  });

  // The codes come as numbers and as strings, and 3 must mean the same as "3". Codes without an
  // entry, such as 77 or `undefined`, end in the general error.
  test.each([
    ['Registro', '1', 'Error Interno'],
    ['Registro', 3, 'Codigo Invalido'],
    ['Registro', '4', 'Código Expirado'],
    ['Registro', '5', 'Contraseña Invalida'],
    ['Registro', 101, 'Datos Incorrectos'],
    ['Registro', 77, 'Error Interno'],
    ['OlvidarContrasena', '3', 'Codigo Invalido'],
    ['OlvidarContrasena', 7, 'Datos Incorrectos'],
    ['OlvidarContrasena', 9, 'Aviso'],
    ['OlvidarContrasena', undefined, 'Error Interno'],
  ] as const)('refused in the "%s" flow with the response code %s shows "%s" and can be retried', async (metodo, code, title) => {
    signUp.mockImplementation(coded(code));
    recover.mockImplementation(coded(code));
    await open({ metodo });
    const button = metodo === 'Registro' ? 'REGISTRARME' : 'RECUPERAR CONTRASEÑA';
    await enter(button);
    expect(screen.getByText(new RegExp(title))).toBeTruthy();
    await goBack(new RegExp(title));
    await enter(button);
    // A refused code leaves `isCodeUsed` false, so the second attempt calls the service again
    // instead of skipping ahead.
    expect((metodo === 'Registro' ? signUp : recover).mock.calls).toHaveLength(2);
  });
});

test('if the account exists already, a message leads to the registration form', async () => {
  signUp.mockImplementation(coded(2));
  await open({ metodo: 'Registro' });
  await enter('REGISTRARME');
  await goBack('Usuario registrado');
  // The message leaves the screen through `delayOnIos`, so time has to pass before the new route
  // is in front.
  await advanceTimers(400);
  expect(routeInFront()).toEqual({ name: 'Registro', params: { metodo: 'Registro', typeDocument: 'CC' } });
});

test('once the account is created, even without a phone number on record, a retry only accepts the terms', async () => {
  signUp.mockImplementation(coded('0'));
  // The terms fail after the account has been created. The second press must skip `signUp` and
  // repeat `updateTerms`, which gives one call of the first and two of the second.
  acceptTerms.mockImplementationOnce(answer(null, true)).mockImplementationOnce(answer({}));
  await open({ metodo: 'Registro', movil: undefined });
  await enter('REGISTRARME');
  await press('CERRAR');
  await press('REGISTRARME');
  expect([signUp.mock.calls.length, acceptTerms.mock.calls.length]).toEqual([1, 2]);
  expect(signUp.mock.lastCall![0]).toMatchObject({ eMail: params.eMail, movil: null });
  expect(routeInFront().name).toBe('Login');
});

test('a changed password is confirmed even if its validity cannot be loaded', async () => {
  // The validity of the old password. It must be gone after the change, although the request for
  // the new one fails.
  await setObjectFromAsyncStorage('valityDays', 5);
  recover.mockImplementation(coded(0));
  const check = jest.spyOn(codes, 'contractVerificationCode').mockImplementation(answer(null, true));
  await open({ metodo: 'OlvidarContrasena' });
  await enter('RECUPERAR CONTRASEÑA');
  expect(check).toHaveBeenCalled();
  expect(await getObjectFromAsyncStorage('valityDays')).toBeNull();
  await goBack('Cambio exitoso de contraseña');
  await advanceTimers(400);
  expect(routeInFront()).toEqual({ name: 'Login', params: { typeDocument: 'CC' } });
});

// The recovering member is entered as " 12", with a space. This must still match the remembered
// "12", so no hint appears, while "13" is somebody else and needs it.
test.each([
  ['12', false],
  ['13', true],
])('if member 12 recovers the password while member %s is remembered, the message mentions "Cambiar de cuenta": %s', async (identificacion, isExplained) => {
  await setMultiValuesFromAsyncStorage({ tipoDocumento: 'CC', identificacion });
  recover.mockImplementation(coded(0));
  await open({ metodo: 'OlvidarContrasena', documentNumber: ' 12' });
  await enter('RECUPERAR CONTRASEÑA');
  expect(screen.getByText('Tu contraseña ha sido cambiada exitosamente')).toBeTruthy();
  expect(screen.queryByText(/Cambiar de cuenta/) !== null).toBe(isExplained);
});

test('without a response, the message says that the password may have been changed', async () => {
  // The error arrives in place of the body. The insurer may have handled the request before the
  // connection broke, so the message must not claim that nothing has changed.
  recover.mockImplementation(answer(new NoResponseError(), true));
  await open({ metodo: 'OlvidarContrasena' });
  await enter('RECUPERAR CONTRASEÑA');
  expect(screen.getByText(/^No recibimos respuesta/)).toBeTruthy();
});

describe('a sign-in', () => {
  test.each([
    ['a refused code', { response: { responseDescription: 'Los datos de ingreso no coinciden.' } }, 'Codigo Invalido'],
    ['a failure', null, 'Error Interno'],
  ])('can be retried with another code after %s', async (_case, body, title) => {
    logIn.mockImplementationOnce(answer(body, true));
    await open({ inSecureDevice: true });
    await enter('INICIAR SESIÓN');
    expect(screen.getByText(title)).toBeTruthy();
    await press('CERRAR');
    // A failed sign-in empties the code, so pressing the button again asks for one instead of
    // sending the old one.
    await press('INICIAR SESIÓN');
    expect(screen.getByText('Campo requerido.')).toBeTruthy();
    await enter('INICIAR SESIÓN', '222222');
    // The mail flag is true although the code went to the phone: `signIn` sets both flags whenever
    // it sends a code.
    expect(logIn.mock.lastCall![0]).toMatchObject({ verificationCode: '222222', methodContactMail: true });
    expect(routeInFront().name).toBe('Home');
  });

  test('leads to "Login" if the password has been changed elsewhere', async () => {
    // The text alone tells this case from a wrong code. Closing its message leaves the screen, as
    // another code would not help with an outdated password.
    logIn.mockImplementationOnce(answer({ response: { responseDescription: 'Contraseña incorrecta' } }, true));
    await open({ inSecureDevice: true });
    await enter('INICIAR SESIÓN');
    await press('CERRAR');
    await advanceTimers(400);
    expect(routeInFront().name).toBe('Login');
  });

  test('asks for a new password if `passwordReset` is missing', async () => {
    logIn.mockImplementation(answer({ data: [{ ...login, passwordReset: undefined }] }));
    await open({ inSecureDevice: true });
    await enter('INICIAR SESIÓN');
    expect(screen.getByText(/debes cambiar la contraseña/)).toBeTruthy();
  });

  test('does not start offline', async () => {
    await open({ inSecureDevice: true });
    // Set after opening, because the first code request checks the connection too and would use up
    // this single answer.
    jest.spyOn(network, 'isOnline').mockResolvedValueOnce(false);
    await enter('INICIAR SESIÓN');
    expect(screen.getByText('El dispositivo no tiene conexión a internet')).toBeTruthy();
    expect(logIn).not.toHaveBeenCalled();
  });
});

describe('the offer to register the phone', () => {
  const tick = () => fireEvent.press(screen.getByRole('checkbox', { name: /^No volver a preguntar/ }));

  // Each row holds a title, the steps that end the offer, the `activeBiometrics` expected at
  // "Home", and the choices expected in the store. There, `me` stands for the ID of the member,
  // and null means that nothing has changed.
  test.each<[string, () => Promise<unknown>, boolean, object | null]>([
    ['closed', () => goBack(OFFER), true, null],
    [
      'declined, and the warning closed',
      async () => {
        // "NO" does not decline yet, it opens a warning. Closing that counts like closing the
        // offer, so biometrics stay on and no choice is saved.
        await press('NO');
        await goBack(WARNING);
      },
      true,
      null,
    ],
    ['declined', () => press('NO', 'NO REGISTRAR'), false, { other: 'active' }],
    [
      'declined for good',
      async () => {
        tick();
        await press('NO', 'NO REGISTRAR');
      },
      false,
      { other: 'active', me: 'active' },
    ],
    [
      'accepted, but without location access',
      async () => {
        // This rejection differs from the next case in its message alone, which decides between
        // the dialog with "NO PERMITIR" and the one with "CERRAR".
        locate.mockRejectedValueOnce(new Error('denied'));
        await acceptOffer();
        await press('NO PERMITIR');
      },
      true,
      null,
    ],
    [
      'accepted, but no position is found',
      async () => {
        locate.mockRejectedValueOnce(new Error('timeout'));
        await acceptOffer();
        await press('CERRAR');
      },
      false,
      null,
    ],
  ])('%s: one code is sent, and the member signs in without registering', async (_case, leave, activeBiometrics, expected) => {
    // The ID is made from "12", but the screen is opened with " 12". The stored choice is found
    // under this ID only if spaces do not matter.
    const me = await getUuidApp(member);
    const before = { other: 'active' };
    await setObjectFromAsyncStorage('dontAskAgainByUser', before);
    // The checkbox of an earlier offer must not affect the next one.
    await open({ documentNumber: ' 12' });
    tick();
    screen.unmount();
    await open({ documentNumber: ' 12' });
    // The code request waits for the answer to the offer, so none may go out while the dialog is
    // open.
    expect(sendCode).not.toHaveBeenCalled();
    await leave();
    expect(sendCode).toHaveBeenCalledTimes(1);

    const stored = await getObjectFromAsyncStorage('dontAskAgainByUser');
    // Swaps the placeholder for the real ID: `{ other: 'active', me: 'active' }` is compared as
    // "active" under `other` and under the ID of the member. Without `me`, no entry for the member
    // may appear.
    const { me: mine, ...others } = (expected ?? before) as { me?: string };
    expect(stored).toEqual({ ...others, ...(mine && { [me]: mine }) });

    await enter('INICIAR SESIÓN');
    expect(routeInFront()).toEqual({ name: 'Home', params: { activeBiometrics, passwordEncrypted: 'cipher' } });
    expect(reportPhone.mock.calls).toEqual([[{ motivo: 'con_otp', otroMotivo: 'false', sistemaOperativo: 'ios' }]]);
  });

  test('opens the terms without requesting a code', async () => {
    await open();
    fireEvent.press(screen.getByRole('link', { name: 'Aceptar Términos y Condiciones' }));
    await advanceTimers(400);
    expect(routeInFront()).toEqual({
      name: 'Terminos',
      params: { isTermAndConditionsBiometrics: true, codeEntry: params },
    });
    // Reading the terms is not an answer to the offer, so it must not trigger the code.
    expect(sendCode).not.toHaveBeenCalled();
  });

  test('accepted: the phone is registered once, and then replaces the code', async () => {
    locate.mockResolvedValue(position);
    // The wrong code keeps the position, so the next code tries to register again. After that, the
    // phone counts as registered even though the first sign-in fails.
    registerPhone.mockResolvedValueOnce('invalid_code').mockResolvedValueOnce('registered');
    logIn.mockImplementationOnce(answer(null, true));
    await open();
    await press('NO');
    await press('SI, REGISTRAR');
    await enter('INICIAR SESIÓN', '000000');
    expect(screen.getByText('Codigo Invalido')).toBeTruthy();
    await press('CERRAR');
    await enter('INICIAR SESIÓN');
    expect(registerPhone).toHaveBeenLastCalledWith({ ...member, position, verificationCode: '123456' });

    // Closing this dialog starts the sign-in, which fails here once.
    await goBack('Dispositivo registrado');
    expect(screen.getByText('Error Interno')).toBeTruthy();
    await press('CERRAR');
    // The field is empty by now. The press still works, because a registered phone signs in with
    // its ID, and registration is not repeated.
    await press('INICIAR SESIÓN');
    expect(registerPhone).toHaveBeenCalledTimes(2);
    expect(logIn.mock.lastCall![0]).toEqual({
      ...member,
      password: 'cipher',
      idMac: await getUuidApp(member),
      methodContactMail: false,
      methodContactMovil: false,
    });
    expect(routeInFront()).toMatchObject({ name: 'Home', params: { activeBiometrics: true } });
    // The report belongs to sign-ins with a code, and this one had none.
    expect(reportPhone).not.toHaveBeenCalled();
  });

  test.each([
    ['before the code', { name: 'Home' }],
    ['after it', { name: 'Login', params: { showMessage: true, typeDocument: 'CC' } }],
  ])('accepted: with a valid code, an idle timeout %s leads to %j', async (moment, route) => {
    locate.mockResolvedValue(position);
    registerPhone.mockResolvedValueOnce('registered');
    await open();
    await acceptOffer();
    // The session is locked before the phone is registered. The accepted code unlocks it again, so
    // the sign-in goes on to "Home".
    if (moment === 'before the code') handleIdleChange(false);
    await enter('INICIAR SESIÓN');
    // Now the lock comes after the code has been used. Closing the dialog would sign in without
    // any code, so `run` leads to "Login" instead.
    if (moment === 'after it') handleIdleChange(false);
    await goBack('Dispositivo registrado');
    await advanceTimers(400);
    expect(routeInFront()).toMatchObject(route);
  });

  test('accepted: if the insurer refuses the phone, the same code signs in without registering', async () => {
    locate.mockResolvedValue(position);
    registerPhone.mockResolvedValueOnce('refused');
    await open();
    await acceptOffer();
    await enter('INICIAR SESIÓN');
    expect(screen.getByText(/Puedes ingresar sin registrarlo/)).toBeTruthy();
    // The refusal drops the position but keeps the typed code, so the second button signs in with
    // "123456" without typing it again.
    await press('CERRAR', 'INICIAR SESIÓN');
    expect(logIn.mock.lastCall![0]).toMatchObject({ verificationCode: '123456', methodContactMail: true });
    expect(routeInFront()).toMatchObject({ name: 'Home', params: { activeBiometrics: true } });
  });

  test('accepted: if the sign-in with the registered phone fails, a new code works', async () => {
    locate.mockResolvedValue(position);
    registerPhone.mockResolvedValueOnce('registered');
    logIn.mockImplementationOnce(answer({ response: { responseDescription: 'Los datos de ingreso no coinciden.' } }, true));
    await open();
    await acceptOffer();
    await enter('INICIAR SESIÓN');
    await goBack('Dispositivo registrado');
    await press('CERRAR');
    await advanceTimers(60_000);
    // The new request also drops the registration, so the next sign-in sends "222222" instead of
    // the ID of the phone.
    await press(AGAIN);
    await enter('INICIAR SESIÓN', '222222');
    expect(logIn.mock.lastCall![0]).toMatchObject({ verificationCode: '222222' });
    expect(routeInFront().name).toBe('Home');
  });
});

test('the back button leads to the choice of where to send the code', async () => {
  await open({ inSecureDevice: true });
  pressBack();
  expect(routeInFront()).toEqual({ name: 'SeleccionarEnvioCodigo', params: { ...params, inSecureDevice: true } });
});
