import { callService, type ServiceCallback, type ServiceResult, undefinedToNull } from '@/core/requests';
import { getStringConstants, parameter, type ParameterName } from '@/core/store';

import { answer } from './answer';
import { gatewayUrl } from './urls';

interface ProviderRatingRequest {
  /** Of the member who rates. */
  tipoIdUsuario: string;
  numIdUsuario: number | string;
  idPrestador: string;
  /** 1 to like the provider, 0 to take that back. */
  calificacion: 0 | 1;
}

interface WrongDataReport {
  /** The provider's name. */
  idPrestador: string;
  /** What is wrong, joined by "|". */
  inconsistencia: string;
  ciudad?: string;
  especialidad?: string;
}

async function post(base: ParameterName, path: ParameterName, body: unknown): Promise<ServiceResult> {
  const parameters = await getStringConstants();
  return callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl(base, parameters) + parameter(path, parameters),
    body: undefinedToNull(body),
  });
}

/** Rates a provider. The `codigoRespuesta` 0 means that the rating counts; `prestadorId` says whose it is. */
export async function calificarPrestador(body: ProviderRatingRequest, callback: ServiceCallback): Promise<void> {
  const { dataBody, ...result } = await post('URL_BASE_SERVICE_DIRECTORIO', 'URL_SERVICE_CALIFICAR_PRESTADOR', body);
  answer(callback, { ...result, dataBody: { ...dataBody, prestadorId: body.idPrestador } });
}

/** Tells the insurer what it has wrong of a provider. The `codigoRespuesta` 0 means that the report was taken. */
export async function notificarInconsistencia(body: WrongDataReport, callback: ServiceCallback): Promise<void> {
  answer(callback, await post('URL_BASE_SERVICE_DIRECTORIO', 'URL_SERVICE_NOTIFICAR_INCONSISTENCIA', body));
}

export async function notificacionElectronica(body: unknown, callback: ServiceCallback): Promise<void> {
  answer(callback, await post('URL_BASE_SERVICE_TRANSVERSALES', 'URL_SERVICE_NOTIFICACION_ELECTRONICA', body));
}

/** Marks a provider as the member's favourite. Nobody learns how it went. */
export async function postAgregarPrestadorFavorito(body: unknown): Promise<void> {
  await post('URL_BASE_SERVICE_DIRECTORIO', 'URL_SERVICE_AGREGAR_PRESTOADOR_FAVORITO', body);
}
