import type { toPromise } from '@/services/answer';

import type { ModalMessageCode } from '../message';

/** Why something was not done, as the member is told; nothing when it was done. */
export type FailureMessage = ModalMessageCode | undefined;

/** Reads how a request about an account went. Codes that `refusals` does not name are told as `failure`. */
export function getFailureMessage(
  [body, isError]: Awaited<ReturnType<typeof toPromise>>,
  refusals: Readonly<Record<string, ModalMessageCode>>,
  failure: ModalMessageCode = 'error_interno',
): FailureMessage {
  const code = isError ? undefined : String(body?.response?.responseCode);
  return code === '0' ? undefined : (refusals[code ?? ''] ?? failure);
}
