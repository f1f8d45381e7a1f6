import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import {
  base64Encode,
  callService,
  type Headers,
  limitWithFiles,
  type ServiceCall,
  type ServiceResult,
} from '@/core/requests';
import { getStringConstants, parameter, setValueToAsyncStorage } from '@/core/store';
import { appendFile } from '@/platform/filePart';

export interface UploadItem {
  content: { uri: string; type: string; size: number };
  /** The name under which the server stores it. */
  name: string;
}

const { KEY_PAYLOAD_ID_FILESERVER, KEY_SUBMIT_FORMLINK_FILESERVER, KEY_UPLOAD_FILELINK_FILESERVER } = constantesLocales;
const { URL_MFT_API } = configuracionAmbiente;

/** The credentials of the file server, for that server alone. */
export function fileServerHeaders(): Headers {
  const user = parameter('HEADER_MTF_USER_PAYLOAD_ID');
  const password = parameter('HEADER_MTF_PASSWORD_PAYLOAD_ID');
  return { Authorization: `Basic ${base64Encode(`${user}:${password}`)}` };
}

/** Opens a transfer. The answer's `data` holds `payloadId`, `uploadFileLink` and `submitFormLink`; they are stored too. */
export async function getPayloadIdFileServer(): Promise<ServiceResult> {
  const path = parameter('SUB_URL_FILESERVER_PAYLOAD_ID', await getStringConstants());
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

/** Posts to a link of a transfer. Such links come with an answer: none of them may lead the credentials elsewhere. */
async function post(link: string, headers: Headers, content: Pick<ServiceCall, 'body' | 'raw' | 'timeLimit'>) {
  if (new URL(link).origin !== new URL(URL_MFT_API).origin) throw new Error('The link leaves the file server');
  return callService({
    token: 'none',
    method: 'POST',
    url: link,
    headers: () => headers,
    relay: false,
    // What has arrived must not be sent again because its answer was lost on the way.
    ignoreInvalidBody: true,
    ...content,
  });
}

/** Sends files in one form. */
export async function uploadFilesMft(link: string, headers: Headers, items: UploadItem[]): Promise<ServiceResult> {
  const form = new FormData();
  for (const { content, name } of items) await appendFile(form, 'filess', { ...content, name });
  const bytes = items.reduce((sum, { content }) => sum + content.size, 0);
  // The network client names the content type itself, since it alone knows where a part ends.
  return post(link, headers, { body: form, raw: true, timeLimit: limitWithFiles(bytes) });
}

/** Closes a transfer. The server wants the form as JSON, and called a form unless the headers say otherwise. */
export const submitFilesMft = (
  link: string,
  headers: Headers,
  form: object,
  timeLimit = '60000',
): Promise<ServiceResult> =>
  post(link, { 'Content-Type': 'multipart/form-data', ...headers }, { body: form, timeLimit });
