/*
 * Sends a member's actions on providers, and electronic notifications, to the insurer's gateway.
 * They all go through `post`, which builds the URL from two parameters, a base and a path. Three
 * of them pass the response to a callback, and the one for favourites does not.
 */
import { callService, type ServiceCallback, type ServiceResult, undefinedToNull } from '@/core/requests';
import { parameter, type ParameterName } from '@/core/store';

import { answer } from './answer';
import { gatewayUrl } from './urls';

interface ProviderRatingRequest {
  tipoIdUsuario: string;
  numIdUsuario: number | string;
  idPrestador: string;
  /** 1 to like the provider, 0 to undo that. */
  calificacion: 0 | 1;
}

interface WrongDataReport {
  /** The provider's name, not an identifier. */
  idPrestador: string;
  /** The wrong details, joined by "|". */
  inconsistencia: string;
  ciudad?: string;
  especialidad?: string;
}

/**
 * Undefined fields are sent as null, because JSON would drop them. A report whose `ciudad` is
 * undefined therefore still has that key.
 */
async function post(base: ParameterName, path: ParameterName, body: unknown): Promise<ServiceResult> {
  return callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl(base) + parameter(path),
    body: undefinedToNull(body),
  });
}

/** The request succeeded if `codigoRespuesta` is 0. */
export async function calificarPrestador(body: ProviderRatingRequest, callback: ServiceCallback): Promise<void> {
  // The provider's identifier is added to the response, so the callback can tell which provider
  // was rated. It is written last and replaces any `prestadorId` the server sends.
  const { dataBody, ...result } = await post('URL_BASE_SERVICE_DIRECTORIO', 'URL_SERVICE_CALIFICAR_PRESTADOR', body);
  answer(callback, { ...result, dataBody: { ...dataBody, prestadorId: body.idPrestador } });
}

/** The request succeeded if `codigoRespuesta` is 0. */
export async function notificarInconsistencia(body: WrongDataReport, callback: ServiceCallback): Promise<void> {
  answer(callback, await post('URL_BASE_SERVICE_DIRECTORIO', 'URL_SERVICE_NOTIFICAR_INCONSISTENCIA', body));
}

export async function notificacionElectronica(body: unknown, callback: ServiceCallback): Promise<void> {
  answer(callback, await post('URL_BASE_SERVICE_TRANSVERSALES', 'URL_SERVICE_NOTIFICACION_ELECTRONICA', body));
}

/**
 * The response is dropped, so a caller cannot tell from the result whether the favourite was
 * accepted.
 */
export async function postAgregarPrestadorFavorito(body: unknown): Promise<void> {
  await post('URL_BASE_SERVICE_DIRECTORIO', 'URL_SERVICE_AGREGAR_PRESTOADOR_FAVORITO', body);
}
