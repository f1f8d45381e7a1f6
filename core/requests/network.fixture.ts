/*
 * Replaces the network for tests: `fetch` answers from a callback, and each request that gets
 * through is recorded in the returned array. Relayed and direct requests are brought into the same
 * shape, so a test can check either without decoding anything.
 */
import { configuracionAmbiente } from '../environment';
import * as relay from '../relay/generateJWE';

export interface SentRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  payload: unknown;
  jwe_st?: string;
  relayed: boolean;
}

/**
 * "never" stays pending until the request is aborted, and an `Error` makes `fetch` reject.
 */
type Answer = { status?: number; body?: unknown } | 'never' | Error;

export function fakeNetwork(answer: (request: SentRequest) => Answer | Promise<Answer>): SentRequest[] {
  const sent: SentRequest[] = [];
  // Plain JSON takes the place of the encrypted token, so that the fake `fetch` can parse it back.
  jest.spyOn(relay, 'generateJWE').mockImplementation(async (request) => JSON.stringify(request));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init = {}) => {
    const relayed = address === configuracionAmbiente.MIDDLEWARE_URL;
    const direct = { url: address, method: init.method, headers: init.headers, payload: init.body };
    const request: SentRequest = { ...(relayed ? JSON.parse(init.body as string) : direct), relayed };
    // Has to come before `push`: a request that was aborted earlier must not count as sent.
    init.signal?.throwIfAborted();
    sent.push(request);
    const given = await answer(request);
    if (given instanceof Error) throw given;
    if (given === 'never') {
      return new Promise((_, reject) => {
        init.signal?.addEventListener('abort', () => reject(new DOMException('aborted', 'AbortError')));
      });
    }
    const { status = 200, body = {} } = given;
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    // The `Response` constructor throws if status 204 is given a body.
    return new Response(status === 204 ? null : text, { status });
  });
  return sent;
}
