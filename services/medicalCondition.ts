import { callService, type ServiceCallback, withQuery } from '@/core/requests';

import { certificateHeaders } from './certificateHeaders';
import { documentTypeLetters } from './labels';
import { portalUrl } from './urls';

interface ConditionRequest {
  /** An abbreviation ("CC") or a numeric code. */
  tipoDocumento: string;
  numDocumento: string;
}

/** Calls back with the first record. Its `body_response` is a JSON string with the data. */
async function ask(path: string, query: Record<string, string>, callback: ServiceCallback, timeLimit?: string) {
  const { status, dataBody, error } = await callService({
    token: 'general',
    method: 'GET',
    url: withQuery(portalUrl('URL_CONDICION_MEDICA') + path, query),
    headers: async (authorization) => ({ Authorization: authorization, ...(await certificateHeaders()) }),
    timeLimit,
    lists: ['data'],
  });
  if (status === 200 && dataBody.response?.responseDescription === 'OK') callback(dataBody.data?.[0], false);
  else callback(status ?? error, true);
}

const documentQuery = ({ tipoDocumento, numDocumento }: ConditionRequest) => ({
  documentType: documentTypeLetters(tipoDocumento),
  documentNumber: numDocumento,
});

/** Checks whether somebody has a high-risk medical condition. If so, `codigo` is 0. */
export const consultarCondicionMedica = (request: ConditionRequest, callback: ServiceCallback): Promise<void> =>
  ask('/validate-user-crm', documentQuery(request), callback, '60000');

/** `mensaje` is the PDF in Base64. */
export const descargarCertificadoCondicionMedica = (
  request: ConditionRequest & { nombreUsuario: string },
  callback: ServiceCallback,
): Promise<void> => ask('/generate-pdf', { ...documentQuery(request), userName: request.nombreUsuario }, callback);
