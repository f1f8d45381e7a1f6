/*
 * Turns one request into an encrypted token, with a second attempt if the first gets no answer in
 * time. Each attempt registers an observer with `JweActions`, queues the request and settles when
 * the observer is called or its time is up.
 */
import { startTimeLimit } from '@/platform/appState';

import { clockReading } from './clock';
import { BusinessError, errors } from './errors';
import { JweActions } from './JWEGenerator';

const FIRST_ATTEMPT_TIMEOUT_MS = 4000;

/** The encryption speed of an old phone. */
const ENCRYPTED_CHARS_PER_MS = 400;

export interface JweRequest {
  url: string;
  method: string;
  headers?: Record<string, string>;
  payload?: unknown;
  /** The service ticket. */
  jwe_st?: string;
  /** Additional fields of the JWE's protected header. */
  jwe_headers?: Record<string, unknown>;
  /** In milliseconds. */
  abort_timer?: number;
}

export async function generateJWE({ abort_timer = 15000, ...request }: JweRequest): Promise<string> {
  // Large payloads get more time. Otherwise, encrypting a photo would be restarted shortly before it finishes.
  const encryptionMs = typeof request.payload === 'string' ? request.payload.length / ENCRYPTED_CHARS_PER_MS : 0;
  // A string payload of 4,000,000 characters adds 10,000 ms, so the first attempt may take 14,000
  // ms.
  try {
    return await attempt(request, FIRST_ATTEMPT_TIMEOUT_MS + encryptionMs);
  } catch (error) {
    // Only a timeout is retried. The error can be undefined, because an answer without a token
    // rejects with that value.
    if ((error as Error | undefined)?.name !== errors.TimeOutError) throw error;
    // Without a string payload, 4000 and 11,000 ms add up to the default of 15,000.
    return attempt(request, abort_timer - FIRST_ATTEMPT_TIMEOUT_MS + encryptionMs);
  }
}

function attempt(request: Omit<JweRequest, 'abort_timer'>, timeoutMs: number): Promise<string> {
  // The clock reading gives the retry its own key, so a late token for the first attempt can't
  // settle the second.
  const key = `${request.url}-${clockReading()}`;
  return new Promise((resolve, reject) => {
    const stop = startTimeLimit(timeoutMs, () => {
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
