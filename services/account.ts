import { callService, type ServiceCallback } from '@/core/requests';

import { answer, answerMutation } from './answer';
import { portalUrl } from './urls';

interface Member {
  documentType: string;
  documentNumber: string;
}

/** Here and in `PasswordRequest`, passwords have to be encrypted with `encriptarContrasena`. */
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

/** If this succeeds, `response.responseCode` is 0. */
export async function registrarUsuario(body: SignUpRequest, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_SIGN_UP'),
    body,
  });
  answer(callback, result);
}

/** For a signed-in member, `cPassword` is the current password, and `usePublicToken` has to be false. */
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
