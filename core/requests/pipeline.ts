import { encodeUrl } from '@/platform/encodeUrl';

import { constantesLocales } from '../constants';
import { AMBIENTES, configuracionAmbiente } from '../environment';
import { generateJWE } from '../relay/generateJWE';
import { type StepTimes, trackingSaveErrors } from './errorReport';
import { getTokenST } from './serviceTicket';
import { DEFAULT_TIMEOUT_MS, withTimeLimit } from './timeLimit';
import type { Headers, ServiceResult } from './types';

/** The request was sent, but no readable response came back. The server may still have processed it. */
export class NoResponseError extends Error {
  override name = 'NoResponseError';
}

export interface RequestOptions {
  method: string;
  headers: Headers;
  body?: BodyInit;
  signal?: AbortSignal;
}

function parseFormFields(body: string): Record<string, string> {
  const pieces = body.replace(/\s/g, '').split('&');
  return Object.fromEntries(
    pieces.map((piece) => {
      const [name = '', ...value] = piece.split('=');
      return [name, decodeURIComponent(value.join('='))];
    }),
  );
}

/** Sends the request encrypted to the relay, which forwards it and returns the response. */
export async function fetchWithMiddleware(url: string, options: RequestOptions): Promise<Response> {
  const { method, headers, body, signal } = options;
  const times: StepTimes = {};
  const timed = async <T>(step: keyof StepTimes, work: () => Promise<T>): Promise<T> => {
    const start = performance.now();
    try {
      return await work();
    } finally {
      times[step] = performance.now() - start;
    }
  };
  const report = (outcome: { response: Response } | { error?: Partial<Error> }) => {
    if (configuracionAmbiente.AMBIENTE !== AMBIENTES.PREPRODUCCION) return;
    void trackingSaveErrors({ url, method, headers, times, ...outcome });
  };

  try {
    const ticket = await timed('totalTimeST', getTokenST);
    const isForm = headers['Content-Type'] === constantesLocales.CONTENT_TYPE_URLENCODE;
    const payload = isForm && typeof body === 'string' ? parseFormFields(body) : body;
    const jwe = await timed('totalTimeJWE', () => generateJWE({ url, method, headers, payload, jwe_st: ticket }));
    if (signal?.aborted) throw new Error('The request was given up before it was sent');
    const response = await timed('totalTimeFetch', () =>
      fetch(configuracionAmbiente.MIDDLEWARE_URL, {
        method: 'POST',
        headers: { 'Content-Type': 'text/plain' },
        body: jwe,
        signal,
      }),
    );
    if (response.status !== 200) report({ response });
    return response;
  } catch (failure) {
    // `generateJWE` rejects with undefined if a worker returns no token.
    const error = failure as Error | undefined;
    console.log('fetchWithMiddleware:', error?.name);
    report({ error });
    throw times.totalTimeFetch === undefined ? failure : new NoResponseError(error?.message);
  }
}

/** An unreadable body of a successful response counts as no response, unless `ignoreInvalidBody` is set. */
export async function processResponse(
  response: Response | undefined,
  ignoreInvalidBody = false,
): Promise<ServiceResult> {
  if (!response) return { dataBody: {}, error: new NoResponseError() };
  const { status } = response;
  if (status === 401 || status === 403) return { status, dataBody: {} };
  try {
    // `trim` also removes the byte order mark, which phones leave in the text.
    const text = (await response.text()).trim();
    return { status, dataBody: (text ? JSON.parse(text) : null) ?? {} };
  } catch (error) {
    const isLost = response.ok && !ignoreInvalidBody;
    return isLost ? { dataBody: {}, error: new NoResponseError((error as Error).message) } : { status, dataBody: {} };
  }
}

/** Without a response, a relayed request rejects, and a direct one returns a result without a status. */
export async function service_method(
  url: string,
  method: string,
  headers: Headers,
  body?: unknown,
  timeLimit: string | number = DEFAULT_TIMEOUT_MS,
  raw = false,
  relay = true,
  ignoreInvalidBody = false,
  abortSignal?: AbortSignal,
): Promise<ServiceResult> {
  const address = method === 'GET' ? encodeUrl(url) : url;
  const hasBody = method !== 'GET' && method !== 'HEAD';
  const send = async (signal: AbortSignal) => {
    const options: RequestOptions = { method, headers, signal };
    if (hasBody) options.body = raw ? (body as BodyInit) : JSON.stringify(body ?? {});
    const sent = relay ? fetchWithMiddleware(address, options) : fetch(address, options).catch(() => undefined);
    return processResponse(await sent, ignoreInvalidBody);
  };
  return withTimeLimit(timeLimit, send, abortSignal);
}
