import { callService, type ServiceCallback } from '@/core/requests';

import { answer, answerMutation } from './answer';
import { portalUrl } from './urls';

interface Member {
  documentType: string;
  documentNumber: string;
}

/** Passwords are encrypted by `encriptarContrasena`. */
interface SignUpRequest extends Member {
  password: string;
  verificationCode: string;
  methodContactMail: boolean;
  methodContactMovil: boolean;
  eMail: string | null;
  movil: string | null;
}

type PasswordRequest = { cPassword: string; password: string } & (
  | (Member & { verificationCode: string })
  /** Document type and number in one string, such as "CC123". */
  | { userId: string }
);

/** Creates the member's account. `response.responseCode` says whether it worked. */
export async function registrarUsuario(body: SignUpRequest, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_SIGN_UP'),
    body,
  });
  answer(callback, result);
}

/** Sets a new password. Before the sign-in, this takes a one-time code; afterwards, the member's own token. */
export async function updatePassword(
  body: PasswordRequest,
  callback: ServiceCallback,
  usePublicToken = true,
): Promise<void> {
  const result = await callService({
    token: usePublicToken ? 'public' : 'general',
    method: 'POST',
    url: portalUrl('URL_ACTUALIZAR_PASSWORD'),
    body,
  });
  answerMutation(callback, result, 'servicio');
}

/** Records that the member has accepted the terms. */
export async function updateTerms(body: Member, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_LIFERAY_UPDATE_TERMS'),
    body,
  });
  answer(callback, result);
}

/** Asks the portrait service whether a user exists. */
export async function userExis(body: unknown, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: portalUrl('URL_SERVICE_LIFERAY_SECURITY_PORTRAITS'),
    body,
  });
  answer(callback, result);
}
