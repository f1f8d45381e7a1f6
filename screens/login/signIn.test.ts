import { Platform } from 'react-native';

import type { ServiceCallback } from '@/core/requests';
import { getValueFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import { getUuidApp } from '@/services/credentials';
import { encriptarContrasena } from '@/services/passwordPolicy';
import * as services from '@/services/signIn';
import * as codes from '@/services/verificationCodes';

import type { BiometricSignIn, SignInFormKind, Unlock } from './biometrics/BiometricSignIn';
import { type Outcome, signIn } from './signIn';

const member = { documentType: 'CC', documentNumber: ' 12ab' };
const typed = encriptarContrasena('secret');
const contact = { eMail: 'a*@x.co', movil: '3*1' };

type Answer = [body: unknown, isError?: boolean];
const withCode = (responseCode: unknown, account: object = {}): Answer => [
  { response: { responseCode }, data: [{ statusUser: 'active', valityDays: 90, ...contact, ...account }] },
];
const accepted = (account?: object) => withCode(0, account);
const ownPhone = async (account?: object) =>
  accepted({ securedDevices: [{ MAC: 'another' }, { MAC: await getUuidApp(member) }], ...account });
const refused = (responseDescription?: string): Answer => [{ response: { responseDescription } }, true];

const check = jest.spyOn(codes, 'contractVerificationCode');
const logIn = jest.spyOn(services, 'logIn');

function answer(service: typeof check | typeof logIn, ...answers: Answer[]) {
  for (const [body, isError = false] of answers) {
    service.mockImplementationOnce(async (_request: unknown, callback: ServiceCallback) => callback(body, isError));
  }
}

interface Situation {
  form?: SignInFormKind;
  typedPassword?: string;
  unlock?: Unlock;
  /** The stored password is to be used. */
  isArmed?: boolean;
  hasReader?: boolean;
}

function attempt(situation: Situation = {}) {
  const { form = 'login', typedPassword = 'secret', unlock, isArmed = false, hasReader = true } = situation;
  const biometrics: BiometricSignIn = {
    biometryData: {
      useBiometrics: true,
      active: isArmed,
      type: null,
      permanentlyLocked: false,
      userInKeyChain: isArmed,
    },
    hidesPassword: isArmed,
    checkBiometryAvailability: async () => hasReader,
    authenticateWithBiometry: async () => unlock ?? { answer: 'NotUseBiometrics' },
    turnOff: jest.fn(),
    passwordRefused: jest.fn(),
    controls: null,
  };
  return { biometrics, outcome: signIn({ form, member, typedPassword, biometrics }) };
}

const online = (isConnected: boolean) => jest.spyOn(network, 'isOnline').mockResolvedValue(isConnected);

beforeEach(() => {
  check.mockReset();
  logIn.mockReset();
  online(true);
});

describe('the answer of the first check', () => {
  const forgot = { withForgot: true };
  const mayHaveChanged = { message: 'error_interno', hint: expect.stringContaining('“Cambiar de cuenta”') };
  test.each<[string, Answer, string, object?, object?]>([
    ['a member without an account', [{ status: 500 }, true], 'no_registered_login', {}, mayHaveChanged],
    ['a failure', [null, true], 'error_interno'],
    ['an empty answer', [{}], 'error_interno'],
    ['a lock, whatever the code', withCode(8, { statusUser: 'lock' }), 'block_count_attempts', forgot],
    ['an expired password', accepted({ statusUser: 'expired', valityDays: '0' }), 'changes_password_expired', forgot],
    ['an expired one without days', accepted({ statusUser: 'expired', valityDays: undefined }), 'changes_password_expired', forgot],
    ['wrong data', withCode('8'), 'msgErrorDataLogin'],
    ['an unknown code', withCode(3), 'error_interno'],
    ['no e-mail address', accepted({ eMail: '' }), 'no_registrado'],
  ])('%s', async (_case, body, message, details = {}, ofReturning = {}) => {
    answer(check, body, body);
    expect(await attempt().outcome).toEqual({ next: 'form', message, ...details });
    const returning = { next: 'form', message, ...details, ...ofReturning };
    expect(await attempt({ form: 'returning' }).outcome).toEqual(returning);
    expect(logIn).not.toHaveBeenCalled();
  });
});

test('a member with a new phone goes on to the code, with what the insurer was asked', async () => {
  answer(check, accepted({ statusUser: 'expired', valityDays: 5 }));
  const data = { ...member, password: typed, methodContactMail: false, methodContactMovil: false };
  expect(await attempt().outcome).toEqual<Outcome>({
    next: 'code',
    params: {
      ...data,
      ...contact,
      data,
      metodo: 'Login',
      back: 'Login',
      messageKey: 'login',
      activeBiometrics: false,
      inSecureDevice: false,
    },
  });
  expect(await getValueFromAsyncStorage('valityDays')).toBe(5);
});

test('a remembered member without any way to skip the code is asked for anew', async () => {
  answer(check, accepted(), accepted());
  const { outcome } = attempt({ form: 'returning', hasReader: false });
  expect(await outcome).toMatchObject({ next: 'code', params: { methodContactMail: true, methodContactMovil: true } });
});

describe('without a code', () => {
  test('the own phone signs in with the typed password, also without contact data', async () => {
    answer(check, await ownPhone({ movil: '' }));
    answer(logIn, [{ data: ['login'] }]);
    expect(await attempt().outcome).toMatchObject({ next: 'session', signedIn: { login: 'login' } });
    expect(logIn.mock.calls[0]![0]).toMatchObject({ ...member, password: typed, idMac: await getUuidApp(member) });
  });

  test('the stored password goes as it is, after a check without one', async () => {
    answer(check, accepted());
    answer(logIn, [{ data: ['login'] }]);
    const unlock: Unlock = { answer: 'success', password: 'stored' };
    await attempt({ isArmed: true, typedPassword: '', unlock }).outcome;
    expect(check.mock.calls[0]![0].password).toBe('');
    expect(logIn.mock.calls[0]![0].password).toBe('stored');
  });

  test.each<[string, Answer, string, boolean]>([
    ['a wrong password', refused('Contraseña incorrecta'), 'datos_incorrectos', true],
    ['anything else', refused(), 'error_interno', false],
    ['an unknown phone, and then for the password', refused('Los datos de ingreso no coinciden.'), 'msgErrorDataLogin', true],
  ])('refused for %s', async (_case, refusal, message, isRefused) => {
    answer(check, await ownPhone(), withCode(8));
    answer(logIn, refusal);
    const { outcome, biometrics } = attempt({ unlock: { answer: 'success', password: 'stored' } });
    expect(await outcome).toEqual({ next: 'form', emptiesPassword: true, message });
    expect(jest.mocked(biometrics.passwordRefused).mock.calls).toEqual(isRefused ? [['stored']] : []);
  });

  test('a lost connection leaves the typed password where it is', async () => {
    answer(check, await ownPhone());
    answer(logIn, [new TypeError('Network request failed'), true]);
    expect(await attempt().outcome).toEqual({ next: 'form', emptiesPassword: false, message: 'error_interno' });
  });

  test('a phone that is not known after all leads to the code, with the password that was refused', async () => {
    answer(check, await ownPhone(), accepted());
    answer(logIn, refused('Los datos de ingreso no coinciden.'));
    expect(await attempt({ unlock: { answer: 'success', password: 'stored' } }).outcome).toMatchObject({
      next: 'code',
      params: { password: 'stored', data: { password: 'stored', methodContactMail: true } },
    });
  });
});

describe('with a stored password that the phone does not release', () => {
  const missing = { documentNumber: '', password: 'Campo requerido. ' };
  test.each<[Unlock['answer'], object, boolean]>([
    ['TooManyAttempts', {}, false],
    ['Not Found', { errors: missing }, true],
    ['failed', { errors: missing, message: 'error_interno' }, true],
  ])('%s', async (reason, expected, turnsOff) => {
    answer(check, await ownPhone());
    const { outcome, biometrics } = attempt({ isArmed: true, typedPassword: '', unlock: { answer: reason } as Unlock });
    expect(await outcome).toEqual({ next: 'form', ...expected });
    expect(biometrics.turnOff).toHaveBeenCalledTimes(turnsOff ? 1 : 0);
    expect(logIn).not.toHaveBeenCalled();
  });

  test('an Android phone without a usable reader asks for the typed one before anything is sent', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const { outcome, biometrics } = attempt({ isArmed: true, hasReader: false });
    expect(await outcome).toEqual({ next: 'form', errors: missing });
    expect(biometrics.turnOff).toHaveBeenCalled();
    expect(check).not.toHaveBeenCalled();
  });
});

test('nothing is sent offline, or with a field that is not in order', async () => {
  expect(await attempt({ typedPassword: '' }).outcome).toMatchObject({ errors: { password: 'Campo requerido. ' } });
  expect(await attempt({ typedPassword: 'x'.repeat(51) }).outcome).toMatchObject({ errors: { documentNumber: '' } });
  online(false);
  expect(await attempt().outcome).toEqual({ next: 'form', message: 'no_internet_connection' });
  expect(check).not.toHaveBeenCalled();
});
