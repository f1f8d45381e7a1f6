import { inTime } from '@/core/inTime';
import { untilInFront } from '@/platform/appState';

/** Why the phone did not release a password. "7": too many attempts, "9": locked for good, "10" and "13": cancelled. */
export interface BiometricFailure {
  code: string;
  msg: string;
}

/** Longer than a phone waits for a finger or a face by itself. */
const TIME_LIMIT = 60_000;

const silence: BiometricFailure = { code: '3', msg: 'The phone has not answered.' };

/**
 * What the phone answers. Fails when it has lost its own dialog, and would hold the member for ever. The time begins
 * once the app is in front, since no phone asks before.
 */
export const withReaderLimit = <Answer>(answer: Promise<Answer>) =>
  Promise.race([answer, untilInFront().then(() => inTime(answer, TIME_LIMIT, silence))]);
