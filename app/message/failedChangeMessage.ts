import { NoResponseError } from '@/core/requests';

import type { ModalMessageCode } from './messagesForModal';

/** Without a response, the server may still have made the change. */
export const failedChangeMessage = (error: unknown, failure: ModalMessageCode = 'error_interno'): ModalMessageCode =>
  error instanceof NoResponseError ? 'cambio_sin_respuesta' : failure;
