import { constantesLocales } from '../constants';
import { obtenerVariableSesion, removeValue } from '../store';
import { normalizeResponse } from './normalizeResponse';
import { service_method } from './pipeline';
import { currentSession } from './serviceTicket';
import { standardHeaders } from './standardHeaders';
import { obtenerTokenAPIManagerServicio } from './tokens';
import type { ServiceCall, ServiceResult } from './types';

const { KEY_ACCESS_TOKEN, KEY_ACCESS_TOKEN_PUBLIC, KEY_ST_TOKEN } = constantesLocales;

export const MAX_ATTEMPTS = Number(constantesLocales.MAXIMA_CANTIDAD_TOKENS) + 1;

const tokenKeys = { public: KEY_ACCESS_TOKEN_PUBLIC, general: KEY_ACCESS_TOKEN, none: '' };

/** A relayed call without a token is retried once, with a new service ticket. Direct calls don't use this ticket. */
function defaultAttempts({ token, relay = true }: ServiceCall): number {
  if (token !== 'none') return MAX_ATTEMPTS;
  return relay ? 2 : 1;
}

/** Removes a refused token or ticket, unless another call has already renewed it. */
async function removeRefused(key: string, refused: string): Promise<void> {
  if ((await obtenerVariableSesion(key)) === refused) await removeValue(key);
}

/** Retries with a new token and ticket if they are refused. Never rejects: without a response, there is no `status`. */
export async function callService(call: ServiceCall): Promise<ServiceResult> {
  const { maxAttempts = defaultAttempts(call), refused = ({ status }) => status === 401 } = call;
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
      // If another member has signed in since, the caller must not use this response.
      if (call.token === 'general' && session !== (await currentSession())) throw new Error('The session has ended');
      if (!refused(result)) return result;
      await removeRefused(tokenKeys[kind], token);
      // Without a `ticket`, the request itself fetched and stored the refused one, so remove whatever is stored.
      if (!call.keepTicket?.(result)) await (ticket ? removeRefused(KEY_ST_TOKEN, ticket) : removeValue(KEY_ST_TOKEN));
      kind = call.repeatToken ?? kind;
    }
    return result;
  } catch (error) {
    return { dataBody: {}, error };
  }
}
