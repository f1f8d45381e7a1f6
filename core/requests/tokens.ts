import { constantesAmbiente, constantesLocales } from '../constants';
import { configuracionAmbiente } from '../environment';
import { deleteTokenAndExitApp, guardarVariableSesion, obtenerVariableSesion, removeValue } from '../store';
import { processResponse, service_method } from './pipeline';
import { obtenerFecha, obtenerIpEnSesion, standardHeaders } from './standardHeaders';
import { DEFAULT_LIMIT, withTimeLimit } from './timeLimit';
import type { ServiceCall, ServiceResult, TokenKind } from './types';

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

/** Of the session that has begun last. An answer to the one before must not touch what is stored by now. */
let latestTicket: string;
const outdated = new Error('Another session has begun');

/** Exchanges a ticket-granting ticket for the user's token and stores that. Fails when the ticket is worth nothing. */
export async function exchangeTicket(ticket: string): Promise<ServiceResult> {
  latestTicket = ticket;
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
    // Two requests, each with a public token that may have to be fetched first.
    maxAttempts: 4,
  });
  if (ticket !== latestTicket) throw outdated;
  if (result.status !== 200) return result;

  const { response, data } = result.dataBody;
  const answer = Number(response.responseCode) === 601 ? '' : data[0].TokenApiManager.body_response;
  if (!answer) {
    await Promise.all([removeValue(KEY_ACCESS_TOKEN), removeValue(KEY_CAS_TICKET)]);
    throw new Error('Error obteniendo token');
  }
  const token = tokenText(JSON.parse(answer));
  if (!token) throw new Error('Error obteniendo token');
  guardarVariableSesion(KEY_ACCESS_TOKEN, token);
  return result;
}

/** Renews the user's token from the ticket of the last sign-in. */
export async function cas(): Promise<void> {
  const failure = new Error('Error obteniendo token');
  const ticket = await obtenerVariableSesion(KEY_CAS_TICKET);
  if (!ticket) throw failure;
  const result = await exchangeTicket(ticket).catch((error) => {
    if (error === outdated) throw error;
  });
  if (result?.status === 200) return;
  await removeValue(KEY_ACCESS_TOKEN);
  throw failure;
}

let renewal: Promise<void> | undefined;

/** Gets a token and stores it. When the user's cannot be renewed, the session is over. */
export async function obtenerTokenAPIManagerServicio(kind: string): Promise<ServiceResult | void> {
  if (kind === TOKEN_PUBLIC) {
    return getToken(kind).catch(() => {
      throw new Error('Error en getToken');
    });
  }
  // Calls that find the token missing together share one renewal: a lost one must not undo another's success.
  renewal ??= cas().finally(() => {
    renewal = undefined;
  });
  return renewal.catch((error) => {
    if (error !== outdated) void deleteTokenAndExitApp();
    throw new Error('Error en cas');
  });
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
  const { maxAttempts = MAX_ATTEMPTS, refused = ({ status }) => status === 401, headers = standardHeaders } = call;
  let kind: TokenKind = call.token;
  let result: ServiceResult = { dataBody: {} };
  try {
    for (let attempt = 1; attempt <= maxAttempts; attempt++) {
      const key = kind === TOKEN_PUBLIC ? KEY_ACCESS_TOKEN_PUBLIC : KEY_ACCESS_TOKEN;
      const token = await obtenerVariableSesion(key);
      if (!token) {
        if (attempt < maxAttempts) await obtenerTokenAPIManagerServicio(kind);
        continue;
      }
      const ticket = await obtenerVariableSesion(KEY_ST_TOKEN);
      const { method, url, body, timeLimit, raw, relay } = call;
      result = await service_method(url, method, await headers(token), body, timeLimit, raw, relay);
      if (!refused(result)) return result;
      await drop(key, token);
      // Without one before, the request has fetched the ticket that is stored now.
      if (!call.keepTicket?.(result)) await (ticket ? drop(KEY_ST_TOKEN, ticket) : removeValue(KEY_ST_TOKEN));
      if (call.repeats?.() === false) break;
      kind = call.repeatToken ?? kind;
    }
    return result;
  } catch (error) {
    return { dataBody: {}, error };
  }
}
