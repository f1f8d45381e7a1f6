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

/** What is wrong with what was typed. */
export interface FieldErrors {
  documentNumber?: string;
  password?: string;
}

/** Back to the form, as a rule with a word why. */
export interface Return {
  next: 'form';
  message?: ModalMessageCode;
  /** From the message the member can go on to recover the password. */
  withForgot?: boolean;
  /** What the message says besides its own text. */
  hint?: string;
  errors?: FieldErrors;
  /** The typed password has been refused. */
  emptiesPassword?: boolean;
}

export type Outcome = Return | { next: 'code'; params: CodeDeliveryParams } | { next: 'session'; signedIn: SignedIn };

type Account = NonNullable<ContactCheckAnswer['data']>[number];
type Check = CodeDeliveryParams['data'] & { password: string };

const withMessage = (message: ModalMessageCode, more?: Partial<Return>): Return => ({ next: 'form', message, ...more });

const unknownMember = withMessage('no_registered_login');

/** In what the two forms differ. */
const differences = {
  login: { whenServerFails: unknownMember, asksAgain: false },
  // Known once: the server has failed, or the member has another document by now.
  returning: {
    whenServerFails: withMessage('error_interno', {
      hint: 'Si tu documento de identidad cambió, elige “Cambiar de cuenta”.',
    }),
    asksAgain: true,
  },
};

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

/** How the account stands, or why the sign-in ends here. */
async function checkAccount(check: Check, whenServerFails: Return): Promise<Account | Return> {
  const [answer, isError] = await toPromise((callback) => contractVerificationCode(check, callback));
  if (isError) return answer?.status === 500 ? whenServerFails : withMessage('error_interno');

  const { response, data }: ContactCheckAnswer = answer;
  const account = data?.[0];
  if (!account) return withMessage('error_interno');
  if (account.statusUser === 'lock') return withMessage('block_count_attempts', { withForgot: true });
  if (account.statusUser === 'expired' && Number(account.valityDays ?? 0) <= 0) {
    return withMessage('changes_password_expired', { withForgot: true });
  }
  const code = String(response?.responseCode);
  if (code === '8') return withMessage('msgErrorDataLogin');
  return code === '0' ? account : withMessage('error_interno');
}

/** The identifier under which this phone is registered with the account, if it is. */
const registeredPhone = (member: Member, { securedDevices }: Account) =>
  findRegisteredUuidApp(
    member,
    (securedDevices ?? []).map(({ MAC }) => MAC),
  );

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

const toCode = (params: CodeDeliveryParams): Outcome =>
  canReceiveCode(params) ? { next: 'code', params } : withMessage('no_registrado');

/** The way to a code for a member who cannot sign in without one. */
async function askForCode({ member, biometrics }: Attempt, password: string): Promise<Outcome> {
  const check = { ...member, password, methodContactMail: true, methodContactMovil: true };
  const account = await checkAccount(check, unknownMember);
  if ('next' in account) {
    if (account.message === 'msgErrorDataLogin') await biometrics.passwordRefused(password);
    else biometrics.turnOff();
    return { ...account, emptiesPassword: true };
  }
  const inSecureDevice = (await registeredPhone(member, account)) !== undefined;
  return toCode(codeParams(check, account, password, biometrics, inSecureDevice));
}

async function signInWithoutCode(attempt: Attempt, params: CodeDeliveryParams, idMac: string): Promise<Outcome> {
  const { documentType, documentNumber, password } = params;
  const withoutCode = { idMac, methodContactMail: false, methodContactMovil: false };
  const request = { documentType, documentNumber, password, ...withoutCode };
  const [answer, isError] = await toPromise((callback) => logIn(request, callback));
  if (!isError) return { next: 'session', signedIn: { login: answer.data[0], params } };
  switch (answer?.response?.responseDescription) {
    case 'Los datos de ingreso no coinciden.':
      return askForCode(attempt, password);
    case 'Contraseña incorrecta':
      await attempt.biometrics.passwordRefused(password);
      return withMessage('datos_incorrectos', { emptiesPassword: true });
    default:
      // Where there was no answer, nothing has been refused.
      return withMessage('error_interno', { emptiesPassword: !(answer instanceof Error) });
  }
}

/** What follows from a press on "INICIAR SESIÓN", up to the answer that accepts the member. */
export async function signIn(attempt: Attempt): Promise<Outcome> {
  const { form, member, typedPassword, biometrics } = attempt;
  const { whenServerFails, asksAgain } = differences[form];
  const { hidesPassword, biometryData } = biometrics;

  if (!(await isOnline())) return withMessage('no_internet_connection');

  const hasReader = await biometrics.checkBiometryAvailability();
  if (Platform.OS === 'android' && hidesPassword && !hasReader) {
    biometrics.turnOff();
    return { next: 'form', errors: findErrors(member, '') };
  }

  const errors = findErrors(member, hidesPassword ? undefined : typedPassword);
  if (errors) return { next: 'form', errors };

  const typed = typedPassword && encriptarContrasena(typedPassword);
  const check = {
    ...member,
    // The stored password is not known before the phone has released it.
    password: hidesPassword ? '' : typed,
    methodContactMail: false,
    methodContactMovil: false,
  };
  const account = await checkAccount(check, whenServerFails);
  if ('next' in account) return account;

  if (Number(account.valityDays)) await setValueToAsyncStorage('valityDays', account.valityDays);
  saveEmailAndPhoneUserWithAsteriks(account);

  const phone = await registeredPhone(member, account);
  const inSecureDevice = phone !== undefined;
  if (asksAgain && !hasReader && !biometryData.userInKeyChain && !inSecureDevice) return askForCode(attempt, typed);

  const unlock = await biometrics.authenticateWithBiometry();
  if (unlock.answer === 'TooManyAttempts') return { next: 'form' };
  const password = unlock.answer === 'success' ? unlock.password : typed;
  if (!password) {
    biometrics.turnOff();
    const message = unlock.answer === 'failed' ? 'error_interno' : undefined;
    return { next: 'form', message, errors: findErrors(member, '') };
  }

  const params = codeParams(check, account, password, biometrics, inSecureDevice);
  if (unlock.answer !== 'success' && !inSecureDevice) return toCode(params);
  return signInWithoutCode(attempt, params, phone ?? (await getUuidApp(member)));
}
