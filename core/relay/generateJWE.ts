import { startTimeLimit } from '@/platform/appState';

import { clockReading } from './clock';
import { BusinessError, errors } from './errors';
import { JweActions } from './JWEGenerator';

const FIRST_ATTEMPT_TIMEOUT_MS = 4000;

/** What an old phone encrypts in a millisecond, in characters. */
const ENCRYPTED_CHARS_PER_MS = 400;

export interface JweRequest {
  url: string;
  method: string;
  headers?: Record<string, string>;
  payload?: unknown;
  /** The service ticket. */
  jwe_st?: string;
  /** Further fields of the token's protected header. */
  jwe_headers?: Record<string, unknown>;
  /** Milliseconds allowed for getting the token, beside those that a large payload takes. */
  abort_timer?: number;
}

/** Encrypts a whole request for the relay. Answers the compact JWE, or fails with one of the relay's errors. */
export async function generateJWE({ abort_timer = 15000, ...request }: JweRequest): Promise<string> {
  // Photos would else be begun anew when they are almost done.
  const work = typeof request.payload === 'string' ? request.payload.length / ENCRYPTED_CHARS_PER_MS : 0;
  try {
    return await attempt(request, FIRST_ATTEMPT_TIMEOUT_MS + work);
  } catch (error) {
    if ((error as Error | undefined)?.name !== errors.TimeOutError) throw error;
    return attempt(request, abort_timer - FIRST_ATTEMPT_TIMEOUT_MS + work);
  }
}

function attempt(request: Omit<JweRequest, 'abort_timer'>, wait: number): Promise<string> {
  const key = `${request.url}-${clockReading()}`;
  return new Promise((resolve, reject) => {
    const stop = startTimeLimit(wait, () => {
      JweActions.abandon(key);
      reject(new BusinessError(errors.TimeOutError, `TimeOut Exception for request: ${key}`));
    });
    JweActions.subscribeToResponse({
      key,
      func: (result) => {
        stop();
        if (typeof result === 'string') resolve(result);
        else reject(result);
      },
    });
    void JweActions.generateJwe({
      key,
      endpoint: request.url,
      method: request.method,
      headers: request.headers || {},
      payload: request.payload || {},
      jwe_st: request.jwe_st || '',
      jwe_headers: request.jwe_headers || {},
    });
  });
}
