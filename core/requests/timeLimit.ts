import { startTimeLimit } from '@/platform/appState';

export const DEFAULT_LIMIT = '15000';

/** For what goes out with files: what so many bytes take on a poor connection, but less than ends an idle session. */
export const limitWithFiles = (bytes: number): string => String(Math.min(120_000 + bytes / 15, 270_000));

/** Does the work with a signal that aborts when the limit, in milliseconds, has passed, or when `abortSignal` does. */
export async function withTimeLimit<T>(
  limit: string | number,
  work: (signal: AbortSignal) => Promise<T>,
  abortSignal?: AbortSignal,
): Promise<T> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const stop = startTimeLimit(parseInt(String(limit), 10), abort);
  abortSignal?.addEventListener('abort', abort);
  if (abortSignal?.aborted) abort();
  try {
    return await work(controller.signal);
  } finally {
    stop();
    abortSignal?.removeEventListener('abort', abort);
  }
}
