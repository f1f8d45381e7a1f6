import { constantesAmbiente, constantesLocales } from '../constants';
import { configuracionAmbiente } from '../environment';
import { oneAtATime } from '../oneAtATime';
import { deleteTokenAndExitApp, guardarVariableSesion, obtenerVariableSesion, removeValue } from '../store';
import { processResponse, service_method } from './pipeline';
import { readAnswer } from './readAnswer';
import { currentSession, isCurrentSession } from './serviceTicket';
import { obtenerFecha, obtenerIpEnSesion, standardHeaders } from './standardHeaders';
import { DEFAULT_LIMIT, withTimeLimit } from './timeLimit';
import type { ServiceCall, ServiceResult } from './types';

const { KEY_ACCESS_TOKEN, KEY_ACCESS_TOKEN_PUBLIC, KEY_ST_TOKEN, TOKEN_PUBLIC } = constantesLocales;
const { KEY_CAS_TICKET } = constantesAmbiente;

/** Tokens are fetched and requests repeated while the attempt's number is at most `MAXIMA_CANTIDAD_TOKENS`. */
export const MAX_ATTEMPTS = Number(constantesLocales.MAXIMA_CANTIDAD_TOKENS) + 1;

interface TokenAnswer {
  token_type?: string;
  access_token?: string;
}

/** The value of the `Authorization` header, which is what is stored. */
const tokenText = ({ token_type, access_token }: TokenAnswer) =>
  token_type && access_token && `${token_type} ${access_token}`;

/** The root of the token endpoint, the same for every kind of token. */
export const getUrl = (_kind?: string): string => configuracionAmbiente.URL_TRABENZA;

/** Asks the gateway for a token with the credentials of the app or of another client. Only the public one is stored. */
export async function getToken(
  kind: string,
  client: string = constantesLocales.AUTHORIZATION_GENERAL_TOKEN,
): Promise<ServiceResult> {
  try {
    const headers = {
      'Content-Type': constantesLocales.CONTENT_TYPE_URLENCODE,
      Authorization: client,
      ipAddress: await obtenerIpEnSesion(),
      fechaPeticion: obtenerFecha(),
    };
    const body = constantesLocales.BODY_TOKEN_GENERAL;
    const result = await withTimeLimit(DEFAULT_LIMIT, async (signal) =>
      processResponse(await fetch(`${getUrl(kind)}/token`, { method: 'POST', headers, body, signal })),
    );
    if (result.status !== 200) throw new Error(`${result.status}`);
    if (kind === TOKEN_PUBLIC) guardarVariableSesion(KEY_ACCESS_TOKEN_PUBLIC, tokenText(result.dataBody));
    return result;
  } catch {
    throw new Error('Error de token público');
  }
}

/** The member has no ticket, or one that is worth nothing any more. Whatever else fails can succeed the next time. */
export const refusedTicket = new Error('Error obteniendo token');

/** Exchanges the stored ticket-granting ticket for the user's token and stores that. */
export async function exchangeTicket(ticket: string): Promise<ServiceResult> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: configuracionAmbiente.URL_LIFERAY_EPS + constantesAmbiente.URL_TOKEN_CAS,
    headers: async (authorization) => ({
      Authorization: authorization,
      ipAddress: await obtenerIpEnSesion(),
      fechaPeticion: obtenerFecha(),
      codigoSistema: constantesLocales.HEADER_CODIGO_SISTEMA,
      'Content-Type': constantesLocales.HEADER_CONTENT_TYPE_APPLICATION_JSON,
      Accept: constantesLocales.HEADER_CONTENT_TYPE_APPLICATION_JSON,
      Usuario: 'usuarioApp',
      IdTerminal: '127.0.0.1',
      CodAplication: 'one',
      IdPeticion: 'one',
    }),
    body: { hash: ticket, company: 'RIDUVA' },
    timeLimit: '45000',
    lists: ['data'],
    // Two requests, each with a public token that may have to be fetched first.
    maxAttempts: 4,
  });
  if (!(await isCurrentSession(ticket))) throw new Error('Another session has begun');
  if (result.status !== 200) return result;

  const { response, data } = result.dataBody;
  const answer = Number(response.responseCode) === 601 ? '' : data[0].TokenApiManager.body_response;
  if (!answer) {
    await Promise.all([removeValue(KEY_ACCESS_TOKEN), removeValue(KEY_CAS_TICKET)]);
    throw refusedTicket;
  }
  const token = tokenText(JSON.parse(answer));
  if (!token) throw new Error('The token cannot be read');
  guardarVariableSesion(KEY_ACCESS_TOKEN, token);
  return result;
}

/** Renews the user's token from the ticket of the last sign-in. */
export async function cas(): Promise<void> {
  const ticket = await obtenerVariableSesion(KEY_CAS_TICKET);
  if (!ticket) throw refusedTicket;
  const result = await exchangeTicket(ticket).catch((error) => {
    if (error === refusedTicket) throw error;
  });
  if (result?.status !== 200) throw new Error('Error obteniendo token');
}

const getPublicToken = oneAtATime(() => getToken(TOKEN_PUBLIC));

/** Calls that find the token missing together share one renewal: a lost one must not undo another's success. */
const renewToken = oneAtATime(() =>
  cas().catch((error) => {
    if (error === refusedTicket) void deleteTokenAndExitApp();
    throw new Error('Error en cas');
  }),
);

/** Gets a token and stores it. When the user's ticket is refused, the session is over. */
export async function obtenerTokenAPIManagerServicio(kind: string): Promise<ServiceResult | void> {
  if (kind === TOKEN_PUBLIC) {
    return getPublicToken().catch(() => {
      throw new Error('Error en getToken');
    });
  }
  return renewToken();
}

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
      const { method, url, body, timeLimit, raw, relay, anyBody, givenUp, lists } = call;
      result = await service_method(url, method, await headers(token), body, timeLimit, raw, relay, anyBody, givenUp);
      result.dataBody = readAnswer(result.dataBody, lists);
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
