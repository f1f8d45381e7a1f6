import { constantesAmbiente, constantesLocales } from '@/core/constants';
import {
  callService,
  exchangeTicket,
  obtenerIpEnSesion,
  type ServiceCallback,
  type ServiceResult,
  ticketRefusedError,
} from '@/core/requests';
import { guardarVariableSesion, removeValue, setValueToAsyncStorage } from '@/core/store';

import { answer } from './answer';
import { portalUrl } from './urls';

const { HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_ID_USUARIO, KEY_ACCESS_TOKEN, KEY_ST_TOKEN, KEY_TGT_TOKEN } =
  constantesLocales;

export interface LoginRequest {
  documentType: string;
  documentNumber: string;
  /** Encrypted by `encriptarContrasena`. */
  password: string;
  methodContactMail: boolean;
  methodContactMovil: boolean;
  verificationCode?: string;
  /** The phone's identifier, which replaces `verificationCode` on a registered phone. */
  idMac?: string;
}

const validate = (request: LoginRequest): Promise<ServiceResult> =>
  callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_LIFERAY_SECURITY_VALIDATE'),
    headers: async (authorization) => ({
      'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
      Authorization: authorization,
      fechaPeticion: '2021-09-22T17:31:59',
      ipAddress: await obtenerIpEnSesion(),
      tipoUsuario: HEADER_ID_USUARIO,
      GetTicket: 'true',
    }),
    body: request,
    timeLimit: '100000',
    lists: [
      'data',
      'contratos',
      'informacionBeneficiarios',
      'informacionestadoprestacionservicios',
      'datosContacto',
      'telefono',
    ],
  });

const KEEP_ACCEPTED_MS = 5 * 60_000;

/** Kept until the token arrives, so that a retry does not use the one-time code a second time. */
let accepted: { request: string; result: ServiceResult; at: number } | undefined;

/** `data[0]` in the response is a `LoginAnswer`. The member's own token is stored before the callback. */
export async function logIn(request: LoginRequest, callback: ServiceCallback): Promise<void> {
  const text = JSON.stringify(request);
  const before =
    accepted?.request === text && Date.now() - accepted.at < KEEP_ACCEPTED_MS ? accepted.result : undefined;
  const result = before ?? (await validate(request));
  const ticket = result.dataBody.data?.[0]?.ticket;
  if (result.status !== 200) return answer(callback, result, result.dataBody);
  if (typeof ticket !== 'string' || !ticket.startsWith('TGT')) return callback(result.dataBody, true);
  if (!before) accepted = { request: text, result, at: Date.now() };

  await setValueToAsyncStorage(KEY_TGT_TOKEN, ticket);
  // The service ticket of the previous session could belong to another member.
  await removeValue(KEY_ST_TOKEN);
  const exchange = await exchangeTicket(ticket).catch((error): ServiceResult => ({ dataBody: {}, error }));
  const isRefused = exchange.error === ticketRefusedError;
  if (exchange.status === 200 || isRefused) accepted = undefined;
  if (before && isRefused) return logIn(request, callback);
  if (exchange.status === 401) await removeValue(KEY_ACCESS_TOKEN);
  if (exchange.status !== 200) return answer(callback, exchange, exchange.dataBody);
  guardarVariableSesion(constantesAmbiente.KEY_CAS_TICKET, ticket);
  callback(result.dataBody, false);
}
