import { NoResponseError } from '@/core/requests';

import type { ModalMessageCode } from './messagesForModal';

/** What a member is told of a change that has failed. Without an answer it may have been made all the same. */
export const failedChangeMessage = (told: unknown, failure: ModalMessageCode = 'error_interno'): ModalMessageCode =>
  told instanceof NoResponseError ? 'cambio_sin_respuesta' : failure;
