/*
 * Turns a request for a certificate into one e-mail. Subject and body start from stored
 * parameters, the marks in the body are replaced with values from the request, and the result goes
 * to `enviarCorreo` together with the caller's callback.
 */
import { fillHtml, fillSubject } from '@/core/constants';
import type { ServiceCallback } from '@/core/requests';
import { parameter } from '@/core/store';

import { documentTypeLetters } from './labels';
import { enviarCorreo } from './notificationEmail';

interface CertificateMailRequest {
  /** An abbreviation ("CC") or a numeric code. */
  tipoIdentificacion: string;
  numeroIdentificacion: string;
  /** A key of `kinds`. Any other value appears in the e-mail unchanged. */
  tipoCertificado: number | string;
  compañia: string;
  plan: string;
  numeroContrato: string;
  familiaUsuario: string;
  celular: string;
  telefonoFijo: string;
  correoElectronico: string;
}

/**
 * Object keys are strings, so 3 and '3' both find 'Un usuario especifico del contrato'.
 */
const kinds: Record<string, string> = {
  1: 'Titular del contrato',
  2: 'Todos los usuarios del contrato',
  3: 'Un usuario especifico del contrato',
};

/** Sends an e-mail that requests an affiliation certificate. */
export async function generarCorreo(request: CertificateMailRequest, callback: ServiceCallback): Promise<void> {
  // Subject and body share these letters, so a numeric '1' reads 'CC' in both.
  const letters = documentTypeLetters(request.tipoIdentificacion);
  const number = request.numeroIdentificacion;
  const subject = ` ${parameter('MSG_CORREO_CERT_AFIL_ASUNTO')} tipo documento: ${letters}, número documento: ${number}`;
  // The order of the two '*tel' pairs matters: the first one fills in the landline, the second one
  // the mobile number. Values are escaped, so a plan that contains HTML shows up as plain text.
  const message = fillHtml(parameter('MSG_CORREO_CERT_AFIL_BODY'), [
    ['*tc', kinds[request.tipoCertificado] ?? request.tipoCertificado],
    ['*cñ', request.compañia],
    ['*pn', request.plan],
    ['*nc', request.numeroContrato],
    ['*fu', request.familiaUsuario],
    ['*ti', letters],
    ['*ni', number],
    ['*ce', request.correoElectronico],
    ['*tel', request.telefonoFijo],
    ['*tel', request.celular],
  ]);
  await enviarCorreo(
    {
      subject: fillSubject(subject),
      certimail: parameter('CERTEMAIL_NOTIFICACION_ELECTRONICA_SINGLESENT'),
      mailTo: request.correoElectronico,
      message,
    },
    callback,
  );
}
