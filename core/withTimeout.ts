import { startTimeLimit } from '@/platform/appState';

/** Fails with the given reason when the answer has not come after so many milliseconds. */
export const withTimeout = <Answer>(answer: Promise<Answer>, limit: number, reason: unknown): Promise<Answer> =>
  new Promise((resolve, reject) => {
    const stop = startTimeLimit(limit, () => reject(reason));
    answer.then(resolve, reject).finally(stop);
  });
