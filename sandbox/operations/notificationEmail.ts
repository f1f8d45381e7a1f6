/*
 * Checks the form of an e-mail request and answers with a process number. The expected sender,
 * user and application code are read from the settings once, when the module loads.
 */
import { ok, standardHeaders, type Operation } from '../operation';
import { setting } from '../settings';

const NOT_ACCEPTED = -1;

/** Accepts e-mails, but does not send them. */
const send: Operation = {
  name: 'enviarCorreo',
  method: 'POST',
  path: '/gateway/vurn/api/communication/notifications/email/V1.0.0/singleSent',
  token: 'user',
  headers: {
    terminalId: standardHeaders.ipAddress!,
    dateRequest: standardHeaders.fechaPeticion!,
    'Content-Type': 'application/json',
    sentType: 'noAttachment',
    mailFrom: setting('MAILBOX_SENDER'),
    APIuser: setting('NOTIFICATION_USER'),
    aplicationCod: setting('APPLICATION_CODE'),
    petitionId: /^APP\d{13}$/,
  },
  body: ['subject', 'certimail', 'mailTo', 'message'],
  // A malformed recipient is still answered through ok, so the caller has to look for -1 in
  // idProceso.
  handle: ({ body }) => ok({ idProceso: /^\S+@\S+\.\S+$/.test(body.mailTo) ? Date.now() : NOT_ACCEPTED }),
};

export const notificationEmail: Operation[] = [send];
