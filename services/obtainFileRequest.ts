import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import { callService, encodePathSegment, type ServiceCallback, type ServiceResult } from '@/core/requests';
import { parameter } from '@/core/store';

import { failedResult } from './answer';
import { certificateFormHeaders } from './certificateHeaders';
import { submitFilesMft } from './fileServer';

/** The layout depends on the kind of certificate. */
export interface ObtainFileRequest {
  ObtainFileRequest: [object];
}

/** The server returns this `message` if it sends the certificate by e-mail. */
export const MAILED = 'Successful';

/** If the status is 500 and the `message` begins like this, there is nothing to certify. */
const NO_DATA = 'Con10 :';
export const NO_DATA_CODE = 409;

const { URL_MFT_API } = configuracionAmbiente;
const { HEADER_CONTENT_TYPE_APPLICATION_JSON: JSON_TYPE } = constantesLocales;

interface Session {
  payloadId: string;
  submitFormLink: string;
}

/** Never throws. Without a response, the result has no status. */
async function sendForm(path: string, timeLimit: string, send: (session: Session) => Promise<ServiceResult>) {
  const opened = await callService({ token: 'none', method: 'GET', url: URL_MFT_API + path, timeLimit });
  return opened.status === 200 ? send(opened.dataBody.data ?? {}).catch(failedResult) : opened;
}

/** Requests a tax certificate. `message` is the PDF in Base64, or `MAILED`. */
export async function descargarCertificadoTributario(
  form: ObtainFileRequest,
  callback: ServiceCallback,
): Promise<void> {
  const timeLimit = '90000';
  const { status, dataBody, error } = await sendForm(
    parameter('URL_CERTIFICADOS_TRIBUTARIOS'),
    timeLimit,
    async ({ submitFormLink }) => submitFilesMft(submitFormLink, await certificateFormHeaders(), form, timeLimit),
  );
  const hasNoData = status === 500 && String(dataBody.error?.message).startsWith(NO_DATA);
  if (status === 200) callback(dataBody.data, false);
  else callback(hasNoData ? NO_DATA_CODE : (status ?? error), true);
}

/** Requests a certificate of contributions. `data.message` is the PDF in Base64, `MAILED`, or an error message. */
export async function generarCertificado(form: ObtainFileRequest, callback: ServiceCallback): Promise<void> {
  const result = await sendForm(`${parameter('URL_PAYLOAD')}/`, '9000', async ({ payloadId }) => {
    if (!payloadId) throw new Error('The file server has opened no session');
    const path = parameter('URL_GET_PDF') + encodePathSegment(payloadId) + parameter('URL_SUBMIT');
    const headers = { Accept: JSON_TYPE, 'Content-Type': JSON_TYPE };
    return submitFilesMft(URL_MFT_API + path, headers, form, '30000');
  });
  const { status, dataBody, error } = result;
  if (status === 200 && dataBody.data?.message) callback(dataBody, false);
  else callback(status === undefined || status === 200 ? error : result, true);
}
