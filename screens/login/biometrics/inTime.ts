import type { BiometricFailure } from '@/services/credentials';

/** Longer than a phone waits for a finger or a face by itself. */
const TIME_LIMIT = 60_000;

const silence: BiometricFailure = { code: '3', msg: 'The phone has not answered.' };

/** Fails when the phone has lost its own dialog, and would hold the member for ever. */
export const inTime = <T,>(answer: Promise<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(silence), TIME_LIMIT);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
