import { constantesLocales } from '../constants';
import { obtenerVariableSesion, removeValue } from '../store';
import { normalizeResponse } from './normalizeResponse';
import { service_method } from './pipeline';
import { currentSession } from './serviceTicket';
import { standardHeaders } from './standardHeaders';
import { obtenerTokenAPIManagerServicio } from './tokens';
import type { ServiceCall, ServiceResult } from './types';

const { KEY_ACCESS_TOKEN, KEY_ACCESS_TOKEN_PUBLIC, KEY_ST_TOKEN } = constantesLocales;

/** Tokens are fetched and requests repeated while the attempt's number is at most `MAXIMA_CANTIDAD_TOKENS`. */
export const MAX_ATTEMPTS = Number(constantesLocales.MAXIMA_CANTIDAD_TOKENS) + 1;

const tokenKeys = { public: KEY_ACCESS_TOKEN_PUBLIC, general: KEY_ACCESS_TOKEN, none: '' };

/** Without a token only the ticket can be renewed, which a direct call does not have. */
function ownAttempts({ token, relay = true }: ServiceCall): number {
  if (token !== 'none') return MAX_ATTEMPTS;
  return relay ? 2 : 1;
}

/** Removes what was refused, unless another call has renewed it meanwhile. */
async function drop(key: string, refused: string): Promise<void> {
  if ((await obtenerVariableSesion(key)) === refused) await removeValue(key);
}

/**
 * Sends the call with the stored token, after fetching one where it is missing, and repeats it with a new token and
 * ticket when they are refused. Answers once and never fails: without an answer the result has no status.
 */
export async function callService(call: ServiceCall): Promise<ServiceResult> {
  const { maxAttempts = ownAttempts(call), refused = ({ status }) => status === 401 } = call;
  const { headers = call.token === 'none' ? () => ({}) : standardHeaders } = call;
  let kind = call.token;
  let result: ServiceResult = { dataBody: {} };
  try {
    const session = await currentSession();
    for (let attempt = 1; attempt <= maxAttempts; attempt++) {
      const token = (await obtenerVariableSesion(tokenKeys[kind])) ?? '';
      if (!token && kind !== 'none') {
        if (attempt < maxAttempts) await obtenerTokenAPIManagerServicio(kind);
        continue;
      }
      const ticket = await obtenerVariableSesion(KEY_ST_TOKEN);
      const { method, url, body, timeLimit, raw, relay, ignoreInvalidBody, abortSignal, lists } = call;
      result = await service_method(
        url,
        method,
        await headers(token),
        body,
        timeLimit,
        raw,
        relay,
        ignoreInvalidBody,
        abortSignal,
      );
      result.dataBody = normalizeResponse(result.dataBody, lists);
      // The next member must neither get the answer nor send the rest of what it was for.
      if (call.token === 'general' && session !== (await currentSession())) throw new Error('The session has ended');
      if (!refused(result)) return result;
      await drop(tokenKeys[kind], token);
      // Without one before, the request has fetched the ticket that is stored now.
      if (!call.keepTicket?.(result)) await (ticket ? drop(KEY_ST_TOKEN, ticket) : removeValue(KEY_ST_TOKEN));
      kind = call.repeatToken ?? kind;
    }
    return result;
  } catch (error) {
    return { dataBody: {}, error };
  }
}
