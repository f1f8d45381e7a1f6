import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import {
  callService,
  desencriptarBase64,
  encodePathSegment,
  MAX_ATTEMPTS,
  type ServiceCallback,
  type ServiceResult,
} from '@/core/requests';

import { answer } from './answer';

const { GET_METHOD, URL_BASE_SERVICES_LIFERAY, URL_SERVICE_LIFERAY_DYNAMIC_LIST_DEV } = constantesLocales;

/** The body can contain an error even if the status is 200. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
function answerList(callback: ServiceCallback, result: ServiceResult, read: (body: any) => unknown): void {
  const { status, dataBody } = result;
  if (status !== 200) return answer(callback, result);
  if (dataBody.Error) return callback(dataBody.Error, true);
  let list;
  try {
    list = read(dataBody);
  } catch (error) {
    return callback(error, true);
  }
  callback(list, false);
}

let latest: { text: string; list?: unknown } | undefined;

// Decrypts each list only once: it takes an old phone more than half a second, and each failure shows an alert.
function readParameters(text: string): unknown {
  if (!latest || latest.text !== text) {
    latest = { text };
    latest.list = desencriptarBase64(text);
  }
  if (!latest.list) throw new Error('The parameter list could not be decrypted');
  return latest.list;
}

/** Fetches the remote parameters: `{ ParametrosEpsAPP: [{ name, value }] }`. */
export async function getDynamicListDataNEW(callback: ServiceCallback, attempt = 1): Promise<void> {
  const result = await callService({
    token: 'public',
    method: GET_METHOD,
    url: URL_BASE_SERVICES_LIFERAY,
    lists: ['data'],
    maxAttempts: MAX_ATTEMPTS + 1 - attempt,
  });
  answerList(callback, result, ({ data }) => ({ ParametrosEpsAPP: readParameters(data[0].dataEncrypted) }));
}

/** The body contains the rows in a property with the name of the list. */
export async function getDynamicListData(
  listName: string,
  callback: ServiceCallback,
  attempt = 1,
  usePublicToken = false,
): Promise<void> {
  const result = await callService({
    token: usePublicToken ? 'public' : 'general',
    repeatToken: 'public',
    method: GET_METHOD,
    url: `${configuracionAmbiente.URL_LIFERAY_EPS}${URL_SERVICE_LIFERAY_DYNAMIC_LIST_DEV}/${encodePathSegment(listName)}`,
    lists: [listName],
    maxAttempts: MAX_ATTEMPTS + 1 - attempt,
  });
  answerList(callback, result, (body) => body);
}
