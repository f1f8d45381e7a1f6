import { withTimeout } from '@/core/withTimeout';

/** On Android, the code "7" means too many attempts, "9" locked permanently, "10" and "13" cancelled. */
export interface BiometricFailure {
  code: string;
  msg: string;
}

/** Longer than phones wait for a fingerprint or face. */
const TIME_LIMIT_MS = 60_000;

const noResponse: BiometricFailure = { code: '3', msg: 'The phone has not answered.' };

/** Rejects if the phone never responds, which happens when the system loses its own dialog. */
export const withBiometricTimeout = <Answer>(answer: Promise<Answer>) => withTimeout(answer, TIME_LIMIT_MS, noResponse);
