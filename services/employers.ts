import { constantesAmbiente, constantesLocales } from '@/core/constants';
import { configuracionAmbiente, settings } from '@/core/environment';
import { callService, type ServiceCallback } from '@/core/requests';

import { answer } from './answer';

export interface EmployerEntry {
  /** "DEPENDIENTE", "INDEPENDIENTE" or "PENSIONADO". */
  typeWorker: string;
  name: string;
  /** The employer's document type, then its number. */
  identify?: { value: string }[];
  /** Dates are YYYY-MM-DD. A current employment has no end. */
  Period?: { start: string; end?: string };
}

interface Contributor {
  /** An abbreviation, such as "CC". */
  tipoDocumento: string;
  numDoc: string;
}

const { HEADER_CONTENT_TYPE_APPLICATION_JSON } = constantesLocales;

/** Fetches `employers`, including periods of self-employment and retirement. */
export async function consultarListaEmpresas(
  { tipoDocumento, numDoc }: Contributor,
  callback: ServiceCallback,
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: configuracionAmbiente.URL_TRABENZA_API + constantesAmbiente.URL_EMPLEADORES,
    headers: (authorization) => ({
      Authorization: authorization,
      idPeticion: settings.EMPLOYERS_REQUEST_ID,
      codAplicacion: 'portalEmpleadores',
      idTerminal: '987.234.123.456',
      usuario: 'userEps',
      // The service expects this fixed time, not the current one.
      fechaPeticion: '2021-08-15T15:00:00',
      funcionNegocio: 'incapacidades',
      'Content-Type': `${HEADER_CONTENT_TYPE_APPLICATION_JSON}; charset=UTF-8`,
    }),
    body: {
      patientRequest: {
        identify: [
          { type: 'TIPO_IDENTIFICACION_COTIZANTE', value: tipoDocumento },
          { type: 'NUMERO_IDENTIFICACION_COTIZANTE', value: numDoc },
        ],
      },
    },
    timeLimit: '9000',
    lists: ['employers', 'identify'],
    refused: ({ status }) => status === 401 || status === 403,
  });
  answer(callback, result, result);
}
