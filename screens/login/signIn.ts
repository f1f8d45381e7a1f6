/*
 * Carries out one attempt to sign in and returns what comes next: the form again, a one-time code,
 * or a session. The attempt goes through validation, an account check at the insurer and the
 * unlocking of a stored password. A login is then sent if the phone is registered for the account
 * or biometrics released the password; otherwise a code is needed. Helpers end the attempt by
 * returning an object with `next`, which is how callers tell it from an account. Changes to the
 * biometric state go through the callbacks in `biometrics`.
 */
import { Platform } from 'react-native';

import { Validator } from '@/app/forms';
import type { ModalMessageCode } from '@/app/message';
import type { CodeDeliveryParams, SignedIn } from '@/app/session';
import { saveEmailAndPhoneUserWithAsteriks } from '@/core/requests';
import { setValueToAsyncStorage } from '@/core/store';
import { isOnline } from '@/platform/network';
import { toPromise } from '@/services/answer';
import { findRegisteredUuidApp, getUuidApp } from '@/services/credentials';
import { encriptarContrasena } from '@/services/passwordPolicy';
import { logIn } from '@/services/signIn';
import { canReceiveCode, type ContactCheckAnswer, contractVerificationCode } from '@/services/verificationCodes';

import type { BiometricSignIn, Member, SignInFormKind } from './biometrics/BiometricSignIn';
import { fieldRules } from './signInFieldProps';

export interface Attempt {
  form: SignInFormKind;
  member: Member;
  typedPassword: string;
  biometrics: BiometricSignIn;
}

export interface FieldErrors {
  documentNumber?: string;
  password?: string;
}

export interface ReturnToForm {
  next: 'form';
  message?: ModalMessageCode;
  /** Adds a button that leads to the password recovery. */
  withForgot?: boolean;
  /** Shown below the message's own text. */
  hint?: string;
  errors?: FieldErrors;
  emptiesPassword?: boolean;
}

export type Outcome =
  ReturnToForm | { next: 'code'; params: CodeDeliveryParams } | { next: 'session'; signedIn: SignedIn };

type Account = NonNullable<ContactCheckAnswer['data']>[number];
type Check = CodeDeliveryParams['data'] & { password: string };

const withMessage = (message: ModalMessageCode, more?: Partial<ReturnToForm>): ReturnToForm => ({
  next: 'form',
  message,
  ...more,
});

/**
 * Also used by `askForCode` for both forms, whereas the first check chooses by form.
 */
const unknownMember = withMessage('no_registered_login');

const formDifferences = {
  login: { whenServerFails: unknownMember, asksAgain: false },
  // The insurer sends the same status for unknown members and for failures. A remembered member has signed in before,
  // so either the server has failed or the member's document has changed.
  returning: {
    whenServerFails: withMessage('error_interno', {
      hint: 'Si tu documento de identidad cambió, elige “Cambiar de cuenta”.',
    }),
    asksAgain: true,
  },
};

/**
 * Leaving out `password` skips its validation, while '' is validated and gives the "required"
 * error. Callers use '' to ask for a password whose field was hidden.
 */
function findErrors({ documentType, documentNumber }: Member, password?: string): FieldErrors | undefined {
  const results = Validator.validateAll({
    documentNumber: { value: documentNumber, ...fieldRules.documentNumber },
    documentType: { value: documentType, required: true },
    ...(password !== undefined && { password: { value: password, ...fieldRules.password } }),
  });
  return results
    ? { documentNumber: results.documentNumber?.errorMessage, password: results.password?.errorMessage }
    : undefined;
}

async function checkAccount(check: Check, whenServerFails: ReturnToForm): Promise<Account | ReturnToForm> {
  const [answer, isError] = await toPromise((callback) => contractVerificationCode(check, callback));
  if (isError) return answer?.status === 500 ? whenServerFails : withMessage('error_interno');

  const { response, data }: ContactCheckAnswer = answer;
  const account = data?.[0];
  if (!account) return withMessage('error_interno');
  // The status is tested before the response code, so a locked account with code 8 is reported as
  // locked, not as wrong data.
  if (account.statusUser === 'lock') return withMessage('block_count_attempts', { withForgot: true });
  // An expired password ends the sign-in when no days are left: '0' and a missing value both
  // become 0, while 5 lets it continue.
  if (account.statusUser === 'expired' && Number(account.valityDays ?? 0) <= 0) {
    return withMessage('changes_password_expired', { withForgot: true });
  }
  // Makes 0 and '0' equal. A missing response becomes 'undefined' and ends in the general error.
  const code = String(response?.responseCode);
  if (code === '8') return withMessage('msgErrorDataLogin');
  return code === '0' ? account : withMessage('error_interno');
}

/**
 * Undefined means that none of the account's devices is this phone; an account without a list is
 * treated as having no devices.
 */
const findRegisteredUuid = (member: Member, { securedDevices }: Account) =>
  findRegisteredUuidApp(
    member,
    (securedDevices ?? []).map(({ MAC }) => MAC),
  );

/**
 * `password` is separate from `check` because the check holds '' when the field was hidden. After
 * an unlock, the outer password is the released one, while `data` stays as it was sent.
 */
const codeParams = (
  check: Check,
  { eMail, movil }: Account,
  password: string,
  { biometryData: { active } }: BiometricSignIn,
  inSecureDevice: boolean,
): CodeDeliveryParams => ({
  ...check,
  password,
  eMail,
  movil,
  data: check,
  metodo: 'Login',
  back: 'Login',
  messageKey: active ? 'registerDevice' : 'login',
  activeBiometrics: active,
  inSecureDevice,
});

/**
 * Both ways to a code pass through here, so a member who cannot receive one gets a message
 * instead.
 */
const toCode = (params: CodeDeliveryParams): Outcome =>
  canReceiveCode(params) ? { next: 'code', params } : withMessage('no_registrado');

/**
 * Repeats the account check with both contact methods and the password now known. Code 8 at this
 * point refuses that very password, so it is reported as refused; other failures just turn the
 * switch off and leave the stored password alone.
 */
async function askForCode({ member, biometrics }: Attempt, password: string): Promise<Outcome> {
  const check = { ...member, password, methodContactMail: true, methodContactMovil: true };
  const account = await checkAccount(check, unknownMember);
  if ('next' in account) {
    if (account.message === 'msgErrorDataLogin') await biometrics.passwordRefused(password);
    else biometrics.turnOff();
    return { ...account, emptiesPassword: true };
  }
  const inSecureDevice = (await findRegisteredUuid(member, account)) !== undefined;
  return toCode(codeParams(check, account, password, biometrics, inSecureDevice));
}

async function signInWithoutCode(attempt: Attempt, params: CodeDeliveryParams, idMac: string): Promise<Outcome> {
  const { documentType, documentNumber, password } = params;
  const withoutCode = { idMac, methodContactMail: false, methodContactMovil: false };
  const request = { documentType, documentNumber, password, ...withoutCode };
  const [answer, isError] = await toPromise((callback) => logIn(request, callback));
  if (!isError) return { next: 'session', signedIn: { login: answer.data[0], params } };
  // The reason is recognised by its text, so accents and the full stop must match exactly. The
  // first text leads to a second check, which tells an unknown phone from a wrong password.
  switch (answer?.response?.responseDescription) {
    case 'Los datos de ingreso no coinciden.':
      return askForCode(attempt, password);
    case 'Contraseña incorrecta':
      await attempt.biometrics.passwordRefused(password);
      return withMessage('datos_incorrectos', { emptiesPassword: true });
    default:
      // Without a response, the password has not been refused, so it stays in its field.
      return withMessage('error_interno', { emptiesPassword: !(answer instanceof Error) });
  }
}

export async function signIn(attempt: Attempt): Promise<Outcome> {
  const { form, member, typedPassword, biometrics } = attempt;
  const { whenServerFails, asksAgain } = formDifferences[form];
  const { hidesPassword, biometryData } = biometrics;

  if (!(await isOnline())) return withMessage('no_internet_connection');

  const hasReader = await biometrics.checkBiometryAvailability();
  // Without a reader the hidden password cannot be unlocked. Turning off brings the field back,
  // and the attempt ends before anything is sent.
  if (Platform.OS === 'android' && hidesPassword && !hasReader) {
    biometrics.turnOff();
    return { next: 'form', errors: findErrors(member, '') };
  }

  const errors = findErrors(member, hidesPassword ? undefined : typedPassword);
  if (errors) return { next: 'form', errors };

  // An empty password stays '' instead of being encrypted, so the later test for a missing
  // password still works.
  const typed = typedPassword && encriptarContrasena(typedPassword);
  const check = {
    ...member,
    // The stored password is unknown until the phone unlocks it.
    password: hidesPassword ? '' : typed,
    methodContactMail: false,
    methodContactMovil: false,
  };
  const account = await checkAccount(check, whenServerFails);
  if ('next' in account) return account;

  // Zero, '0' and a missing value are skipped and leave the value stored earlier in place.
  if (Number(account.valityDays)) await setValueToAsyncStorage('valityDays', account.valityDays);
  saveEmailAndPhoneUserWithAsteriks(account);

  const registeredUuid = await findRegisteredUuid(member, account);
  const inSecureDevice = registeredUuid !== undefined;
  // This member has typed a password, since validation skips it just when one is stored. A
  // `userInKeyChain` of null counts as not stored.
  if (asksAgain && !hasReader && !biometryData.userInKeyChain && !inSecureDevice) return askForCode(attempt, typed);

  // The prompt comes after the account check, so a member whose account is locked is not asked for
  // a finger or a face first.
  const unlock = await biometrics.authenticateWithBiometry();
  // No message is added, because the biometric controls show their own notice, or the member has
  // cancelled. The switch stays as it is.
  if (unlock.answer === 'TooManyAttempts') return { next: 'form' };
  const password = unlock.answer === 'success' ? unlock.password : typed;
  // Reached when the field was hidden and the unlock gave nothing. With a typed password, 'Not
  // Found' and 'failed' do not stop the sign-in.
  if (!password) {
    biometrics.turnOff();
    const message = unlock.answer === 'failed' ? 'error_interno' : undefined;
    return { next: 'form', message, errors: findErrors(member, '') };
  }

  const params = codeParams(check, account, password, biometrics, inSecureDevice);
  // A released password stands in for a registered phone. The login then carries the identifier
  // from `getUuidApp`, as the account has none for this phone.
  if (unlock.answer !== 'success' && !inSecureDevice) return toCode(params);
  return signInWithoutCode(attempt, params, registeredUuid ?? (await getUuidApp(member)));
}
