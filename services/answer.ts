import { NoResponseError, type ServiceCallback, type ServiceResult } from '@/core/requests';

/**
 * Calls back with the body if the status is 200. Otherwise, calls back with `refusal`, or with the error if there was
 * no response.
 */
export function answer(callback: ServiceCallback, result: ServiceResult, refusal: unknown = null): void {
  const { status, dataBody, error } = result;
  if (status === 200) callback(dataBody, false);
  else callback(status === undefined ? error : refusal, true);
}

/**
 * Like `answer`, but for requests that change something. A gateway timeout (504) counts as no response, because the
 * server may still have made the change.
 */
export const answerMutation: typeof answer = (callback, result, refusal = null) =>
  answer(callback, result, result.status === 504 ? new NoResponseError() : refusal);

/**
 * Converts a field to a list, because the insurer may send a single record instead. Use this for fields that are not in
 * the `lists` of `callService`.
 */
export function listOf<T>(value: T[] | null | undefined): T[] {
  if (Array.isArray(value)) return value.filter((record) => record !== null);
  return typeof value === 'object' && value !== null ? [value] : [];
}

/** The insurer sends some booleans as strings. */
export const isTrue = (value: unknown): boolean => String(value).toLowerCase() === 'true';

/** The result for a call that threw before there was a response. */
export const failedResult = (error: unknown): ServiceResult => ({ dataBody: {}, error });

/** Makes a call awaitable: `const [body, isError] = await toPromise((callback) => logIn(request, callback))`. */
export const toPromise = (call: (callback: ServiceCallback) => Promise<void>): Promise<Parameters<ServiceCallback>> =>
  new Promise((resolve, reject) => {
    call((...answered) => resolve(answered)).catch(reject);
  });

/** Thrown when a service refuses a request or does not respond. */
export class ServiceFailure extends Error {
  override name = 'ServiceFailure';

  constructor(
    /** Details of the failure, such as the data that the callback received. */
    readonly data: unknown,
  ) {
    super();
  }
}

/** Returns the data of a successful call. Throws a `ServiceFailure` otherwise. */
export async function dataOrThrow(call: Parameters<typeof toPromise>[0]): Promise<Parameters<ServiceCallback>[0]> {
  const [data, isError] = await toPromise(call);
  if (isError) throw new ServiceFailure(data);
  return data;
}
