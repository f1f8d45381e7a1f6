import { callService, encodePathSegment, type ServiceCallback } from '@/core/requests';

import { gatewayUrl } from './addresses';
import { answer } from './answer';

/** The payments of a premium reference that are still under way. */
export async function respuestaTransaccionesPendientes(reference: string, callback: ServiceCallback): Promise<void> {
  const url = gatewayUrl('RESPUESTA_TRANSACIONES_PENDIENTES') + encodePathSegment(reference);
  answer(callback, await callService({ token: 'general', method: 'GET', url }));
}
