/*
 * Talks to the services behind the premium screens: one function requests an invoice, the other
 * sends the sales team an e-mail about an interested member. Both take their addresses and texts
 * from stored parameters, which must be loaded before, and both hand the outcome to the caller's
 * callback.
 */
import dayjs from 'dayjs';

import { fillHtml } from '@/core/constants';
import { callService, getFullParams, type ServiceCallback } from '@/core/requests';
import { listParameter, parameter } from '@/core/store';
import { answer } from '@/services/answer';
import { enviarCorreo } from '@/services/notificationEmail';
import { gatewayUrl } from '@/services/urls';

const DATE_FORMAT = 'DD-MM-YYYY';

/**
 * Covers the three months before the given one and that month in full. For 31 May 2025, three
 * months earlier is 28 February, and the start of that month gives 01-02-2025; the end is
 * 31-05-2025.
 */
export const getFechaInicioFinMes = (fecha: Date): [start: string, end: string] => [
  dayjs(fecha).subtract(3, 'month').startOf('month').format(DATE_FORMAT),
  dayjs(fecha).endOf('month').format(DATE_FORMAT),
];

/**
 * The field names are matched with the configured parameter names, so renaming one here changes
 * the request.
 */
interface InvoiceQuery {
  producto: number | string;
  codigoplan: string;
  numcontrato: string;
  /**
   * May be left out; the path then holds "null" in its place.
   */
  numfactura?: string;
  fechainiperiodofactura: string;
  fechafinperiodofactura: string;
}

/** `factura.archivo` is the PDF as Base64. */
export async function consultarFactura(valores: InvoiceQuery, callback: ServiceCallback): Promise<void> {
  // The configured list decides which values go into the path, and in which order.
  const names = listParameter('PARAMETROS_SERVICIO_CONSULTAR_FACTURA');
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: gatewayUrl('URL_CONSULTAR_FACTURA') + getFullParams(names, { ...valores }),
    // The token is the only header sent with this request.
    headers: (authorization) => ({ Authorization: authorization }),
  });
  // The status is what the callback receives if the request fails, for example 500.
  answer(callback, result, result.status);
}

export interface AdviserRequest {
  nombreCompleto?: string;
  tipoDocumento: string;
  numeroDocumento: string;
  deptoContract: string;
  cityContract: string;
  correoElectronico: string;
  celular: string;
  /** The number of the member's EPS contract. */
  contrato?: string;
}

/**
 * Added as markup for members with an EPS contract; its two placeholders are filled together with
 * those of the template.
 */
const EPS_LINES = '<li>Tiene EPS activa: *eps</li><li>Número del contrato: *ncont</li>';

/** Asks the sales team by e-mail to contact the member. */
export async function generarCorreo(datos: AdviserRequest, callback: ServiceCallback): Promise<void> {
  const { contrato } = datos;
  // The lines go in before `fillHtml` runs, because it escapes the values it inserts and would
  // turn these tags into visible text. Without a contract, the mark is removed and no EPS lines
  // remain.
  const template = parameter('MSG_CORREO_PREMIUM_EPS_BODY').replace('**', contrato ? EPS_LINES : '');
  await enviarCorreo(
    {
      subject: parameter('MSG_CORREO_PREMIUM_EPS_ASUNTO'),
      certimail: parameter('CERTEMAIL_NOTIFICACION_ELECTRONICA_SINGLESENT'),
      mailTo: parameter('PARAM_DESTINATARIO_CORREO_PREMIUM_EPS'),
      message: fillHtml(template, [
        ['*nc', datos.nombreCompleto],
        ['*td', datos.tipoDocumento],
        ['*nd', datos.numeroDocumento],
        ['*dp', datos.deptoContract],
        ['*cr', datos.cityContract],
        ['*ce', datos.celular],
        ['*co', datos.correoElectronico],
        ['*eps', 'Si'],
        ['*ncont', contrato],
      ]),
    },
    callback,
  );
}
