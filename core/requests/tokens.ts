/*
 * Obtains the tokens for service calls: a public one with the app's credentials, and the user's
 * one in exchange for the ticket of the sign-in. `obtenerTokenAPIManagerServicio` chooses between
 * them, and simultaneous callers share a running request. The exchange is itself a service call,
 * but it asks for a public token, so it can't set off another renewal. A missing or refused ticket
 * ends the session, while other failures leave it open.
 */
import { constantesAmbiente, constantesLocales } from '../constants';
import { dedupeInFlight } from '../dedupeInFlight';
import { configuracionAmbiente } from '../environment';
import { deleteTokenAndExitApp, guardarVariableSesion, obtenerVariableSesion, removeValue } from '../store';
import { callService } from './callService';
import { processResponse } from './pipeline';
import { isCurrentSession } from './serviceTicket';
import { obtenerFecha, obtenerIpEnSesion } from './standardHeaders';
import { DEFAULT_TIMEOUT_MS, withTimeLimit } from './timeLimit';
import type { ServiceResult } from './types';

const { KEY_ACCESS_TOKEN, KEY_ACCESS_TOKEN_PUBLIC, TOKEN_PUBLIC } = constantesLocales;
const { KEY_CAS_TICKET } = constantesAmbiente;

interface TokenResponse {
  token_type?: string;
  access_token?: string;
}

/** Tokens are stored in this form. */
const authorizationHeader = ({ token_type, access_token }: TokenResponse) =>
  token_type && access_token && `${token_type} ${access_token}`;

/** Returns the base URL of the token endpoint, which is the same for all kinds of token. */
export const getUrl = (_kind?: string): string => configuracionAmbiente.URL_TRABENZA;

/**
 * Resolves only with status 200. Any failure, even one while the headers are prepared, becomes the
 * same error. A token that isn't public is returned but not stored.
 */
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
    // The body is read inside the time limit too, since a response can stall after its headers.
    const result = await withTimeLimit(DEFAULT_TIMEOUT_MS, async (signal) =>
      processResponse(await fetch(`${getUrl(kind)}/token`, { method: 'POST', headers, body, signal })),
    );
    if (result.status !== 200) throw new Error(`${result.status}`);
    if (kind === TOKEN_PUBLIC) guardarVariableSesion(KEY_ACCESS_TOKEN_PUBLIC, authorizationHeader(result.dataBody));
    return result;
  } catch {
    throw new Error('Error de token público');
  }
}

/** Thrown if the member's ticket is missing or no longer valid. After any other error, the next attempt can succeed. */
export const ticketRefusedError = new Error('Error obteniendo token');

/**
 * A result with another status, or with none, is returned without an error, so the caller must
 * check `status`.
 */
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
    // Enough for two requests, if each of them has to fetch a public token first.
    maxAttempts: 4,
  });
  // Must come before any change to the storage. Otherwise, a late refusal for the previous member
  // would delete the next member's token and ticket.
  if (!(await isCurrentSession(ticket))) throw new Error('Another session has begun');
  if (result.status !== 200) return result;

  const { response, data } = result.dataBody;
  // `Number` accepts the code as 601 or "601". A body without `response` or without a record in
  // `data` throws here, which doesn't count as a refusal, so the ticket is kept.
  const answer = Number(response.responseCode) === 601 ? '' : data[0].TokenApiManager.body_response;
  if (!answer) {
    // Once the ticket is gone, the next renewal stops in `cas` without sending a request.
    await Promise.all([removeValue(KEY_ACCESS_TOKEN), removeValue(KEY_CAS_TICKET)]);
    throw ticketRefusedError;
  }
  // `body_response` is JSON text within the parsed body, so it needs parsing of its own.
  const token = authorizationHeader(JSON.parse(answer));
  if (!token) throw new Error('The token cannot be read');
  guardarVariableSesion(KEY_ACCESS_TOKEN, token);
  return result;
}

/** Renews the user's token with the ticket of the last sign-in. */
export async function cas(): Promise<void> {
  const ticket = await obtenerVariableSesion(KEY_CAS_TICKET);
  if (!ticket) throw ticketRefusedError;
  // `renewToken` recognizes a refusal by this very object, not by its message, which the error
  // below shares. Any other error is dropped here and leaves `result` undefined.
  const result = await exchangeTicket(ticket).catch((error) => {
    if (error === ticketRefusedError) throw error;
  });
  if (result?.status !== 200) throw new Error('Error obteniendo token');
}

const getPublicToken = dedupeInFlight(() => getToken(TOKEN_PUBLIC));

/** Simultaneous calls share one renewal. Otherwise, a failed one could undo the success of another. */
const renewToken = dedupeInFlight(() =>
  cas().catch((error) => {
    if (error === ticketRefusedError) void deleteTokenAndExitApp();
    throw new Error('Error en cas');
  }),
);

/**
 * Any kind but the public one leads to a renewal of the user's token, which resolves without a
 * value, so the caller has to read that token from storage.
 */
export async function obtenerTokenAPIManagerServicio(kind: string): Promise<ServiceResult | void> {
  if (kind === TOKEN_PUBLIC) {
    return getPublicToken().catch(() => {
      throw new Error('Error en getToken');
    });
  }
  return renewToken();
}
