/*
 * Checks with the service that the member can receive a code, and returns either the parameters
 * for the delivery screen or the code of a message to show.
 */
import type { ModalMessageCode } from '@/app/message';
import type { CodeDeliveryParams } from '@/app/session';
import { toPromise } from '@/services/answer';
import { encriptarContrasena } from '@/services/passwordPolicy';
import { canReceiveCode, type ContactCheckAnswer, contractVerificationCode } from '@/services/verificationCodes';

export interface NewPassword {
  documentType: string;
  documentNumber: string;
  /**
   * Plain text up to this point; `fetchCodeDelivery` encrypts it for the route parameters and
   * leaves it out of the request.
   */
  contrasena: string;
}

export async function fetchCodeDelivery(
  metodo: 'Registro' | 'OlvidarContrasena',
  { documentType, documentNumber, contrasena }: NewPassword,
): Promise<CodeDeliveryParams | ModalMessageCode> {
  const check = { documentType, documentNumber, methodContactMail: true, methodContactMovil: true };
  const [answer, isError] = await toPromise((callback) => contractVerificationCode(check, callback));
  if (isError) return 'error_interno';

  const { response, data }: ContactCheckAnswer = answer ?? {};
  // `String` makes 0 and '0' equal. A missing response becomes 'undefined', which ends as
  // 'error_interno'.
  const code = String(response?.responseCode);
  const contact = data?.[0];
  // Tested before `contact`, because this answer may lack `data`.
  if (code === '8') return 'msgErrorDataLogin';
  if (code !== '0' || !contact) return 'error_interno';
  if (!canReceiveCode(contact)) return 'no_registrado';
  const { eMail, movil } = contact;
  return { ...check, data: check, eMail, movil, metodo, password: encriptarContrasena(contrasena), back: 'Registro' };
}
