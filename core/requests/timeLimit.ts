import { startTimeLimit } from '@/platform/appState';

export const DEFAULT_TIMEOUT_MS = '15000';

/** Long enough for uploads on a poor connection, but shorter than the idle time that ends a session. */
export const getUploadTimeoutMs = (bytes: number): string => String(Math.min(120_000 + bytes / 15, 270_000));

export async function withTimeLimit<T>(
  limitMs: string | number,
  work: (signal: AbortSignal) => Promise<T>,
  abortSignal?: AbortSignal,
): Promise<T> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const stop = startTimeLimit(parseInt(String(limitMs), 10), abort);
  abortSignal?.addEventListener('abort', abort);
  if (abortSignal?.aborted) abort();
  try {
    return await work(controller.signal);
  } finally {
    stop();
    abortSignal?.removeEventListener('abort', abort);
  }
}
