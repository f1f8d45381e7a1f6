/*
 * Fetches the web address at which a member books appointments, either through the gateway or from
 * the booking service itself. Both ways use the general token and the same headers, wait equally
 * long and answer through the callback. They differ in the form of the identification they expect,
 * so a caller can't swap one for the other without converting the values.
 */
import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import { callService, obtenerFecha, obtenerIpEnSesion, type ServiceCallback } from '@/core/requests';
import { parameter } from '@/core/store';

import { answer } from './answer';
import { gatewayUrl } from './urls';

const { HEADER_CONTENT_TYPE_APPLICATION_JSON } = constantesLocales;

/**
 * Built anew for each request, because the date and the IP address can change between calls.
 */
const headers = async (authorization: string) => ({
  Authorization: authorization,
  fechaPeticion: obtenerFecha(),
  usuario: parameter('HEADER_ID_USUARIO'),
  idTerminal: '2',
  CodAplicacion: settings.BOOKING_APPLICATION_CODE,
  idPeticion: settings.BOOKING_REQUEST_ID,
  ipAddress: await obtenerIpEnSesion(),
  codigoSistema: parameter('HEADER_CODIGO_SISTEMA'),
  'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
  Accept: HEADER_CONTENT_TYPE_APPLICATION_JSON,
});

/** Takes encrypted values. If `response.responseCode` is 200, the URL is `data[0].respBody.customerUrl`. */
export async function consultarUrlBukealaNew(
  tipoIdentificacion: string,
  numeroIdentificacion: string,
  callback: ServiceCallback,
): Promise<void> {
  // The two identifiers are sent exactly as given, so the caller has to encrypt them beforehand.
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_SERVICE_BUKEALA_CUSTOMER_HASH_NEW'),
    headers,
    body: {
      tipoIdentificacion,
      numeroIdentificacion,
      codigoConvenio: parameter('BUKEALA_COD_CONVENIO'),
      partnerCode: parameter('BUKEALA_PARTNER_CODE'),
    },
    timeLimit: '50000',
    lists: ['data'],
  });
  // If the status is not 200, the callback still gets the body, with `isError` true, so that the
  // caller can read the reason. Without a response it gets the error.
  answer(callback, result, result.dataBody);
}

/** Asks the booking service directly, which has its own document types and expects an unencrypted number. */
export async function consultarUrlBukeala(
  tipoIdentificacion: string,
  numeroIdentificacion: string,
  callback: ServiceCallback,
): Promise<void> {
  // The address comes from the settings rather than from `gatewayUrl`, and the company code and
  // `hashKey` are fixed here.
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: `${settings.BOOKING_URL}/api/v3/getMobileAppCustomerCode`,
    headers,
    body: {
      tipoIdentificacion,
      numeroIdentificacion,
      codigoCia: '30',
      partnerCode: settings.BOOKING_PARTNER_KEY,
      hashKey: 'APP Mobile',
    },
    timeLimit: '50000',
  });
  answer(callback, result, result.dataBody);
}
