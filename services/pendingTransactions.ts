import { callService, encodePathSegment, type ServiceCallback } from '@/core/requests';

import { answer } from './answer';
import { gatewayUrl } from './urls';

/** Fetches the premium plan's payments that have this reference and are still being processed. */
export async function respuestaTransaccionesPendientes(reference: string, callback: ServiceCallback): Promise<void> {
  const url = gatewayUrl('RESPUESTA_TRANSACIONES_PENDIENTES') + encodePathSegment(reference);
  answer(callback, await callService({ token: 'general', method: 'GET', url }));
}
