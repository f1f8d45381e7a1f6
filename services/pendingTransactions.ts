import { addressSegment, callService, type ServiceCallback } from '@/core/requests';

import { gatewayAddress } from './addresses';
import { answer } from './answer';

/** The payments of a premium reference that are still under way. */
export async function respuestaTransaccionesPendientes(reference: string, callback: ServiceCallback): Promise<void> {
  const url = gatewayAddress('RESPUESTA_TRANSACIONES_PENDIENTES') + addressSegment(reference);
  answer(callback, await callService({ token: 'general', method: 'GET', url }));
}
