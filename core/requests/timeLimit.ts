export const DEFAULT_LIMIT = '15000';

/** Does the work with a signal that aborts when the limit, in milliseconds, has passed. */
export async function withTimeLimit<T>(limit: string | number, work: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), parseInt(String(limit), 10));
  try {
    return await work(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}
