import { NoResponseError, type ServiceCallback, type ServiceResult } from '@/core/requests';

/** Calls back with the body of a good answer; else with what is told of a refusal, or with why there was no answer. */
export function answer(callback: ServiceCallback, result: ServiceResult, refusal: unknown = null): void {
  const { status, dataBody, error } = result;
  if (status === 200) callback(dataBody, false);
  else callback(status === undefined ? error : refusal, true);
}

/**
 * The same for a request that changes something. Told of a `NoResponseError`, the caller can't know whether it was
 * done: the gateway has waited in vain, too, when it says so.
 */
export const answerMutation: typeof answer = (callback, result, refusal = null) =>
  answer(callback, result, result.status === 504 ? new NoResponseError() : refusal);

/**
 * The records of what has not been read by `callService`, or by a name that also stands for something else. A single one may
 * come without its list; null and whatever is no record count as none.
 */
export function listOf<T>(value: T[] | null | undefined): T[] {
  if (Array.isArray(value)) return value.filter((record) => record !== null);
  return typeof value === 'object' && value !== null ? [value] : [];
}

/** Whether the insurer says yes, who also does it by a text. */
export const isTrue = (value: unknown): boolean => String(value).toLowerCase() === 'true';

/** The result of a call that has failed on its way. */
export const failedResult = (error: unknown): ServiceResult => ({ dataBody: {}, error });

/** An answer to wait for: `const [body, isError] = await toPromise((callback) => logIn(request, callback))`. */
export const toPromise = (call: (callback: ServiceCallback) => Promise<void>): Promise<Parameters<ServiceCallback>> =>
  new Promise((resolve, reject) => {
    call((...answered) => resolve(answered)).catch(reject);
  });

/** A service has refused, or given no answer. */
export class ServiceFailure extends Error {
  override name = 'ServiceFailure';

  constructor(
    /** What it was told with. */
    readonly data: unknown,
  ) {
    super();
  }
}

/** The data of a good answer. Any other throws a `ServiceFailure`. */
export async function dataOrThrow(call: Parameters<typeof toPromise>[0]): Promise<Parameters<ServiceCallback>[0]> {
  const [data, isError] = await toPromise(call);
  if (isError) throw new ServiceFailure(data);
  return data;
}
