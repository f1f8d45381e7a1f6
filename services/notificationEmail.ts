import { callService, obtenerFecha, obtenerIpEnSesion, type ServiceCallback } from '@/core/requests';
import { parameter } from '@/core/store';

import { answerMutation } from './answer';
import { gatewayUrl } from './urls';

export interface NotificationEmail {
  subject: string;
  /** The value of the parameter `CERTEMAIL_NOTIFICACION_ELECTRONICA_SINGLESENT`. */
  certimail: string;
  mailTo: string;
  /** In HTML. */
  message: string;
  aplicacion?: string;
}

/** Subtracts five hours, although `requestTime` is already in Colombian time. The 0 is for the milliseconds. */
export function petitionId(requestTime: string): string {
  const time = new Date(`${requestTime}Z`);
  time.setUTCHours(time.getUTCHours() - 5);
  return `APP${time.toISOString().replace(/\D/g, '').slice(2, 14)}0`;
}

/** The `idProceso` -1 in the response means that the e-mail was not accepted. */
export async function enviarCorreo(
  body: NotificationEmail,
  callback: ServiceCallback,
  timeLimit = '50000',
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_NOTIFICACION_ELECTRONICA_EMAIL_SINGLESENT'),
    headers: async (authorization) => {
      const dateRequest = obtenerFecha();
      return {
        Authorization: authorization,
        terminalId: await obtenerIpEnSesion(),
        dateRequest,
        'Content-Type': parameter('HEADER_CONTENT_TYPE_APPLICATION_JSON'),
        sentType: parameter('NOATTACHMENT_NOTIFICACION_ELECTRONICA_SINGLESENT'),
        mailFrom: parameter('MAILFROM_NOTIFICACION_ELECTRONICA_SINGLESENT'),
        APIuser: parameter('APIUSER_NOTIFICACION_ELECTRONICA_SINGLESENT'),
        aplicationCod: parameter('APPLICATIONCOD_NOTIFICACION_ELECTRONICA_SINGLESENT'),
        petitionId: petitionId(dateRequest),
      };
    },
    body,
    timeLimit,
    ignoreInvalidBody: true,
  });
  answerMutation(callback, result);
}
