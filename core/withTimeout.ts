/*
 * Rejects with `reason` at the limit unless the promise settles first, which stops the time limit.
 */
import { startTimeLimit } from '@/platform/appState';

export const withTimeout = <Result>(promise: Promise<Result>, limitMs: number, reason: unknown): Promise<Result> =>
  new Promise((resolve, reject) => {
    const stop = startTimeLimit(limitMs, () => reject(reason));
    promise.then(resolve, reject).finally(stop);
  });
