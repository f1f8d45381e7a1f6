/*
 * Runs `signIn` from an attempt to its outcome, with spies in place of the two insurer requests
 * and the connection, and a plain object in place of the biometric hook. Replies are queued first
 * with `answer`, then `attempt` starts the sign-in at once and returns its pending outcome. Each
 * spy hands out its replies in the order they were queued, so a test for a repeated account check
 * queues two. Resetting the spies before each test discards replies that an earlier one has left
 * over.
 */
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

/**
 * The leading space and the letters matter: tests that expect `member` in a request or an outcome
 * also establish that the number is passed on as typed.
 */
const member = { documentType: 'CC', documentNumber: ' 12ab' };
/**
 * Compared by value below, which relies on `encriptarContrasena` giving the same result for the
 * same text.
 */
const typed = encriptarContrasena('secret');
const contact = { eMail: 'a*@x.co', movil: '3*1' };

type Answer = [body: unknown, isError?: boolean];
/**
 * `account` is spread last, so its entries replace the defaults, even with undefined. The code is
 * `unknown` because 8 and '8' must both work.
 */
const withCode = (responseCode: unknown, account: object = {}): Answer => [
  { response: { responseCode }, data: [{ statusUser: 'active', valityDays: 90, ...contact, ...account }] },
];
const accepted = (account?: object) => withCode(0, account);
/**
 * The phone's own identifier comes second, so a look at the first device alone would not find it.
 * It has to be read first, hence the promise.
 */
const ownPhone = async (account?: object) =>
  accepted({ securedDevices: [{ MAC: 'another' }, { MAC: await getUuidApp(member) }], ...account });
const refused = (responseDescription?: string): Answer => [{ response: { responseDescription } }, true];

const check = jest.spyOn(codes, 'contractVerificationCode');
const logIn = jest.spyOn(services, 'logIn');

function answer(service: typeof check | typeof logIn, ...answers: Answer[]) {
  for (const [body, isError = false] of answers) {
    // Replies through the callback, as `signIn` wraps both services with `toPromise`. One call
    // uses up one reply.
    service.mockImplementationOnce(async (_request: unknown, callback: ServiceCallback) => callback(body, isError));
  }
}

interface Situation {
  form?: SignInFormKind;
  typedPassword?: string;
  unlock?: Unlock;
  /** Whether a password is stored and the switch for biometric sign-in is on. */
  isArmed?: boolean;
  hasReader?: boolean;
}

function attempt(situation: Situation = {}) {
  // Without arguments this is a 'login' form with a valid typed password, a reader, and biometrics
  // switched off.
  const { form = 'login', typedPassword = 'secret', unlock, isArmed = false, hasReader = true } = situation;
  // `isArmed` sets three values together, because the hook hides the password just when the switch
  // is on and a password is stored.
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
  // The outcome is returned unawaited beside the mocks, so a test can await it and then inspect
  // the calls to `turnOff` and `passwordRefused`.
  return { biometrics, outcome: signIn({ form, member, typedPassword, biometrics }) };
}

const online = (isConnected: boolean) => jest.spyOn(network, 'isOnline').mockResolvedValue(isConnected);

beforeEach(() => {
  check.mockReset();
  logIn.mockReset();
  // Set anew each time, so the offline case cannot affect a later test.
  online(true);
});

describe('the account check', () => {
  const forgot = { withForgot: true };
  const mayHaveChanged = { message: 'error_interno', hint: expect.stringContaining('“Cambiar de cuenta”') };
  // The columns are the case, the reply, the message, the details for both forms, and what differs
  // for a returning member. '0' and undefined both count as no days left, and 'lock' is reported
  // even though its code 8 would mean wrong data.
  test.each<[string, Answer, string, object?, object?]>([
    ['a member without an account', [{ status: 500 }, true], 'no_registered_login', {}, mayHaveChanged],
    ['a failure', [null, true], 'error_interno'],
    ['an empty response', [{}], 'error_interno'],
    ['a locked account, whatever the code', withCode(8, { statusUser: 'lock' }), 'block_count_attempts', forgot],
    ['an expired password', accepted({ statusUser: 'expired', valityDays: '0' }), 'changes_password_expired', forgot],
    ['an expired password without days', accepted({ statusUser: 'expired', valityDays: undefined }), 'changes_password_expired', forgot],
    ['wrong data', withCode('8'), 'msgErrorDataLogin'],
    ['an unknown code', withCode(3), 'error_interno'],
    ['a member without an e-mail address', accepted({ eMail: '' }), 'no_registrado'],
  ])('ends the sign-in with a message for %s', async (_case, body, message, details = {}, ofReturning = {}) => {
    // Queued twice, once for each form. Neither attempt asks a second time, since the default
    // situation has a reader.
    answer(check, body, body);
    expect(await attempt().outcome).toEqual({ next: 'form', message, ...details });
    const returning = { next: 'form', message, ...details, ...ofReturning };
    expect(await attempt({ form: 'returning' }).outcome).toEqual(returning);
    expect(logIn).not.toHaveBeenCalled();
  });
});

test('a member with a new phone continues to the one-time code, with the data of the account check', async () => {
  // Expired with 5 days left does not end the sign-in. No secured devices are listed, so the phone
  // counts as new.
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

test('if a remembered member needs a one-time code, the account is checked again with both contact methods', async () => {
  answer(check, accepted(), accepted());
  // No reader, no stored password and no registered phone together lead to the second check, which
  // takes the second reply.
  const { outcome } = attempt({ form: 'returning', hasReader: false });
  expect(await outcome).toMatchObject({ next: 'code', params: { methodContactMail: true, methodContactMovil: true } });
});

describe('a sign-in without a code', () => {
  test('uses the typed password on a registered phone, even without contact details', async () => {
    // The empty phone number does no harm, because a registered phone skips the test for receiving
    // a code.
    answer(check, await ownPhone({ movil: '' }));
    answer(logIn, [{ data: ['login'] }]);
    expect(await attempt().outcome).toMatchObject({ next: 'session', signedIn: { login: 'login' } });
    expect(logIn.mock.calls[0]![0]).toMatchObject({ ...member, password: typed, idMac: await getUuidApp(member) });
  });

  test('sends the stored password unchanged, after a check without a password', async () => {
    // The account lists no devices, so it is the unlocked password alone that permits the login
    // here.
    answer(check, accepted());
    answer(logIn, [{ data: ['login'] }]);
    const unlock: Unlock = { answer: 'success', password: 'stored' };
    await attempt({ isArmed: true, typedPassword: '', unlock }).outcome;
    expect(check.mock.calls[0]![0].password).toBe('');
    expect(logIn.mock.calls[0]![0].password).toBe('stored');
  });

  test.each<[string, Answer, string, boolean]>([
    ['a wrong password', refused('Contraseña incorrecta'), 'datos_incorrectos', true],
    ['another reason', refused(), 'error_interno', false],
    ['an unknown phone, and then for a wrong password', refused('Los datos de ingreso no coinciden.'), 'msgErrorDataLogin', true],
  ])('shows a message if it is refused for %s', async (_case, refusal, message, isRefused) => {
    // Only the last case uses the second reply: its refusal names the phone first, and the
    // repeated check then answers 8 for the password. The final column tells whether the password
    // is reported as refused.
    answer(check, await ownPhone(), withCode(8));
    answer(logIn, refusal);
    const { outcome, biometrics } = attempt({ unlock: { answer: 'success', password: 'stored' } });
    expect(await outcome).toEqual({ next: 'form', emptiesPassword: true, message });
    expect(jest.mocked(biometrics.passwordRefused).mock.calls).toEqual(isRefused ? [['stored']] : []);
  });

  test('keeps the typed password if the connection is lost', async () => {
    answer(check, await ownPhone());
    // The body is an Error rather than a response, and that difference keeps the password in its
    // field.
    answer(logIn, [new TypeError('Network request failed'), true]);
    expect(await attempt().outcome).toEqual({ next: 'form', emptiesPassword: false, message: 'error_interno' });
  });

  test('continues to the code with the same password if the insurer no longer knows the phone', async () => {
    // `methodContactMail: true` below shows that the parameters come from the second check, as the
    // first one is sent with false.
    answer(check, await ownPhone(), accepted());
    answer(logIn, refused('Los datos de ingreso no coinciden.'));
    expect(await attempt({ unlock: { answer: 'success', password: 'stored' } }).outcome).toMatchObject({
      next: 'code',
      params: { password: 'stored', data: { password: 'stored', methodContactMail: true } },
    });
  });
});

describe('if the stored password cannot be unlocked', () => {
  // A valid field has an empty text instead of a missing entry, hence '' for the number.
  const missing = { documentNumber: '', password: 'Campo requerido. ' };
  test.each<[Unlock['answer'], object, boolean]>([
    ['TooManyAttempts', {}, false],
    ['Not Found', { errors: missing }, true],
    ['failed', { errors: missing, message: 'error_interno' }, true],
  ])('"%s" leads back to the form', async (reason, expected, turnsOff) => {
    // Even a registered phone sends no login without a password.
    answer(check, await ownPhone());
    const { outcome, biometrics } = attempt({ isArmed: true, typedPassword: '', unlock: { answer: reason } as Unlock });
    expect(await outcome).toEqual({ next: 'form', ...expected });
    expect(biometrics.turnOff).toHaveBeenCalledTimes(turnsOff ? 1 : 0);
    expect(logIn).not.toHaveBeenCalled();
  });

  test('Android asks for the password before sending anything if biometrics are unavailable', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    // The typed 'secret' from the defaults is not used, because the password field counts as
    // hidden. The error asks for it once the field is back.
    const { outcome, biometrics } = attempt({ isArmed: true, hasReader: false });
    expect(await outcome).toEqual({ next: 'form', errors: missing });
    expect(biometrics.turnOff).toHaveBeenCalled();
    expect(check).not.toHaveBeenCalled();
  });
});

test('nothing is sent offline or with an invalid field', async () => {
  expect(await attempt({ typedPassword: '' }).outcome).toMatchObject({ errors: { password: 'Campo requerido. ' } });
  // With 51 characters the password is too long; the empty entry belongs to the valid number and
  // shows that errors were returned.
  expect(await attempt({ typedPassword: 'x'.repeat(51) }).outcome).toMatchObject({ errors: { documentNumber: '' } });
  // Comes after the other two attempts, because `signIn` tests the connection before the fields
  // and would not reach them.
  online(false);
  expect(await attempt().outcome).toEqual({ next: 'form', message: 'no_internet_connection' });
  expect(check).not.toHaveBeenCalled();
});
