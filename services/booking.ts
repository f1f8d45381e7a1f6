import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import { callService, obtenerFecha, obtenerIpEnSesion, type ServiceCallback } from '@/core/requests';
import { getStringConstants, parameter } from '@/core/store';

import { gatewayAddress } from './addresses';
import { answer } from './answer';

const { HEADER_CODIGO_SISTEMA, HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_ID_USUARIO } = constantesLocales;

/**
 * The member's own page at the booking service: `data[0].respBody.customerUrl`, when `response.responseCode` is 200.
 * Document type and number come in cipher form.
 */
export async function consultarUrlBukealaNew(
  tipoIdentificacion: string,
  numeroIdentificacion: string,
  callback: ServiceCallback,
): Promise<void> {
  const parameters = await getStringConstants();
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayAddress('URL_SERVICE_BUKEALA_CUSTOMER_HASH_NEW', parameters),
    headers: async (authorization) => ({
      Authorization: authorization,
      fechaPeticion: obtenerFecha(),
      usuario: HEADER_ID_USUARIO,
      idTerminal: '2',
      CodAplicacion: settings.BOOKING_APPLICATION_CODE,
      idPeticion: settings.BOOKING_REQUEST_ID,
      ipAddress: await obtenerIpEnSesion(),
      codigoSistema: HEADER_CODIGO_SISTEMA,
      'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
      Accept: HEADER_CONTENT_TYPE_APPLICATION_JSON,
    }),
    body: {
      tipoIdentificacion,
      numeroIdentificacion,
      codigoConvenio: parameter('BUKEALA_COD_CONVENIO', parameters),
      partnerCode: parameter('BUKEALA_PARTNER_CODE', parameters),
    },
    timeLimit: '50000',
  });
  answer(callback, result, result.dataBody);
}
