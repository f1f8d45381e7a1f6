import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import {
  base64Encode,
  callService,
  getUploadTimeoutMs,
  type Headers,
  type ServiceCall,
  type ServiceResult,
} from '@/core/requests';
import { parameter, setValueToAsyncStorage } from '@/core/store';
import { appendFile } from '@/platform/filePart';

export interface UploadItem {
  content: { uri: string; type: string; size: number };
  name: string;
}

const { KEY_PAYLOAD_ID_FILESERVER, KEY_SUBMIT_FORMLINK_FILESERVER, KEY_UPLOAD_FILELINK_FILESERVER } = constantesLocales;
const { URL_MFT_API } = configuracionAmbiente;

/** These contain credentials, so they must not be sent to any other server. */
export function fileServerHeaders(): Headers {
  const user = parameter('HEADER_MTF_USER_PAYLOAD_ID');
  const password = parameter('HEADER_MTF_PASSWORD_PAYLOAD_ID');
  return { Authorization: `Basic ${base64Encode(`${user}:${password}`)}` };
}

/** Opens a transfer. */
export async function getPayloadIdFileServer(): Promise<ServiceResult> {
  const path = parameter('SUB_URL_FILESERVER_PAYLOAD_ID');
  const result = await callService({
    token: 'none',
    method: 'GET',
    url: URL_MFT_API + path,
    headers: fileServerHeaders,
  });
  const session = result.status === 200 && result.dataBody.data;
  if (!session) throw new Error('Unexpected error');
  void setValueToAsyncStorage(KEY_PAYLOAD_ID_FILESERVER, session.payloadId);
  void setValueToAsyncStorage(KEY_UPLOAD_FILELINK_FILESERVER, session.uploadFileLink);
  void setValueToAsyncStorage(KEY_SUBMIT_FORMLINK_FILESERVER, session.submitFormLink);
  return result;
}

/** The links come from a response, so they are checked before credentials are sent. */
async function post(link: string, headers: Headers, content: Pick<ServiceCall, 'body' | 'raw' | 'timeLimit'>) {
  if (new URL(link).origin !== new URL(URL_MFT_API).origin) throw new Error('The link leaves the file server');
  return callService({
    token: 'none',
    method: 'POST',
    url: link,
    headers: () => headers,
    relay: false,
    // Without this, an unreadable response would look like a failure, and the content would be sent again.
    ignoreInvalidBody: true,
    ...content,
  });
}

export async function uploadFilesMft(link: string, headers: Headers, items: UploadItem[]): Promise<ServiceResult> {
  const form = new FormData();
  for (const { content, name } of items) await appendFile(form, 'filess', { ...content, name });
  const bytes = items.reduce((sum, { content }) => sum + content.size, 0);
  // The network client sets the content type, because it has to contain the boundary between the parts.
  return post(link, headers, { body: form, raw: true, timeLimit: getUploadTimeoutMs(bytes) });
}

/** Completes a transfer. The server usually expects the content type of a form, although the body is JSON. */
export const submitFilesMft = (
  link: string,
  headers: Headers,
  form: object,
  timeLimit = '60000',
): Promise<ServiceResult> =>
  post(link, { 'Content-Type': 'multipart/form-data', ...headers }, { body: form, timeLimit });
