import type { toPromise } from '@/services/answer';

import type { ModalMessageCode } from '../message';

/** The message that explains a failure to the member. Undefined after a success. */
export type FailureMessage = ModalMessageCode | undefined;

export function getFailureMessage(
  [body, isError]: Awaited<ReturnType<typeof toPromise>>,
  refusals: Readonly<Record<string, ModalMessageCode>>,
  failure: ModalMessageCode = 'error_interno',
): FailureMessage {
  const code = isError ? undefined : String(body?.response?.responseCode);
  return code === '0' ? undefined : (refusals[code ?? ''] ?? failure);
}
