import { NoAnswer } from '@/core/requests';

import type { ModalMessageCode } from './messagesForModal';

/** What a member is told of a change that has failed. Without an answer it may have been made all the same. */
export const changeFailure = (told: unknown, failure: ModalMessageCode = 'error_interno'): ModalMessageCode =>
  told instanceof NoAnswer ? 'cambio_sin_respuesta' : failure;
