/*
 * Carries out the requests behind a submitted code: creating the account, accepting the terms,
 * changing the password and signing in. Each function turns the callback of its service into a
 * promise and translates the answer into a message code, so the caller decides what to show and
 * where to go. The first three return `undefined` on success, while `signIn` returns the data for
 * starting the session, or a string if it was refused.
 */
import { Platform } from 'react-native';

import { failedChangeMessage, type ModalMessageCode } from '@/app/message';
import { type FailureMessage, getFailureMessage } from '@/app/password';
import type { CodeDeliveryParams, SignedIn } from '@/app/session';
import { FirebaseEventLogger, ReportEvent } from '@/core/analytics';
import { registrarUsuario, updatePassword, updateTerms } from '@/services/account';
import { refreshPasswordValidity } from '@/services/accountState';
import { toPromise } from '@/services/answer';
import { dropRefusedPass, renewRecoveredPass } from '@/services/passRenewal';
import { logIn } from '@/services/signIn';
import type { LoginAnswer } from '@/services/types';

/**
 * Object keys are strings, so a response code finds its entry whether it arrives as 3 or as "3".
 */
const codeRefusals = { 3: 'codigo_Invalido', 4: 'codigo_expirado' } as const;

const signUpRefusals: Record<string, ModalMessageCode> = {
  ...codeRefusals,
  2: 'msgUsuarioRegistrado',
  5: 'contrasena_codigo_seguridad_error',
  101: 'no_registrado',
};

const recoveryRefusals: Record<string, ModalMessageCode> = {
  ...codeRefusals,
  7: 'msgErrorDataLogin',
  9: 'msgPasswordSameAdove',
};

/**
 * For "CC" and " 12", the second value is "cc12". The tuple is spread into the two arguments of
 * the report.
 */
const eventOf = ({ documentType, documentNumber }: CodeDeliveryParams) =>
  [{ zona: 'privada' }, documentType.toLowerCase() + documentNumber.trim()] as const;

const signUpBody = (params: CodeDeliveryParams) => ({ ...params, withoutVerificationCode: false });

/** Call `acceptTerms` afterwards. */
export async function signUp(params: CodeDeliveryParams, verificationCode: string): Promise<FailureMessage> {
  // The insurer expects null for missing contact details.
  const { eMail = null, movil = null } = params;
  // The contact details must follow the spread, or an `undefined` from `params` would replace the
  // null.
  const body = { ...signUpBody(params), eMail, movil, verificationCode };
  const refusal = getFailureMessage(await toPromise((callback) => registrarUsuario(body, callback)), signUpRefusals);
  if (!refusal) void ReportEvent.reportarEventoRegistro(...eventOf(params));
  return refusal;
}

export async function acceptTerms(params: CodeDeliveryParams): Promise<FailureMessage> {
  const [, isError] = await toPromise((callback) => updateTerms(signUpBody(params), callback));
  return isError ? 'error_interno' : undefined;
}

export async function recoverPassword(params: CodeDeliveryParams, verificationCode: string): Promise<FailureMessage> {
  const { documentType, documentNumber, password } = params;
  const body = { documentType, documentNumber, verificationCode, cPassword: password, password };
  const answered = await toPromise((callback) => updatePassword(body, callback));
  const refusal = getFailureMessage(answered, recoveryRefusals, failedChangeMessage(answered[0]));
  if (!refusal) {
    void ReportEvent.reportarEventoRecuperacionEfectivaDeContrasena(...eventOf(params));
    // Not awaited, so the confirmation does not depend on whether the validity can be loaded. The
    // renewal below is awaited and has finished before the caller shows the success.
    void refreshPasswordValidity({ documentType, documentNumber, password });
    await renewRecoveredPass(params);
  }
  return refusal;
}

/** A one-time code, or the ID of a registered phone. */
type Proof = { verificationCode: string } | { idMac: string };

export async function signIn(params: CodeDeliveryParams, proof: Proof): Promise<SignedIn | ModalMessageCode> {
  const { documentType, documentNumber, password } = params;
  const hasCode = 'verificationCode' in proof;
  // With a code, both flags are true, whichever channel it was sent to. With the ID of a phone,
  // both are false.
  const channels = { methodContactMail: hasCode, methodContactMovil: hasCode };
  const request = { documentType, documentNumber, password, ...channels, ...proof };
  const [answer, isError] = await toPromise((callback) => logIn(request, callback));
  if (isError) {
    // The body can be null after a failure, which then ends as the general error.
    const reason = answer?.response?.responseDescription;
    if (reason === 'Contraseña incorrecta') {
      await dropRefusedPass(params);
      return 'datos_incorrectos';
    }
    return reason === 'Los datos de ingreso no coinciden.' ? 'codigo_Invalido' : 'error_interno';
  }
  const login: LoginAnswer = answer.data[0];
  // Built here but not run: the result carries it only for a sign-in with a code by a member whose
  // `firstAccess` is "N".
  const beforeHome = () =>
    FirebaseEventLogger.reportarRegisterSecureDeviceBiometric({
      motivo: 'con_otp',
      otroMotivo: 'false',
      sistemaOperativo: Platform.OS,
    });
  return {
    // If `passwordReset` is false, the member has to change the password. Here, a missing value means the same.
    login: { ...login, passwordReset: login.passwordReset ?? false },
    params,
    beforeHome: hasCode && login.firstAccess === 'N' ? beforeHome : undefined,
  };
}
