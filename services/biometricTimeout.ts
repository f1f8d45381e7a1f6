import { withTimeout } from '@/core/withTimeout';

/** Why the phone did not release a password. "7": too many attempts, "9": locked for good, "10" and "13": cancelled. */
export interface BiometricFailure {
  code: string;
  msg: string;
}

/** Longer than a phone waits for a finger or a face by itself. */
const TIME_LIMIT = 60_000;

const silence: BiometricFailure = { code: '3', msg: 'The phone has not answered.' };

/** Rejects if the phone never answers because it has lost its own dialog. */
export const withBiometricTimeout = <Answer>(answer: Promise<Answer>) => withTimeout(answer, TIME_LIMIT, silence);
