import { NoResponseError, type ServiceCallback, type ServiceResult } from '@/core/requests';

export function answer(callback: ServiceCallback, result: ServiceResult, refusal: unknown = null): void {
  const { status, dataBody, error } = result;
  if (status === 200) callback(dataBody, false);
  else callback(status === undefined ? error : refusal, true);
}

/** After a gateway timeout (504), the server may still make the change, so it counts as no response. */
export const answerMutation: typeof answer = (callback, result, refusal = null) =>
  answer(callback, result, result.status === 504 ? new NoResponseError() : refusal);

/** For fields that are not in the `lists` of `callService`. The insurer may send a single record instead of a list. */
export function listOf<T>(value: T[] | null | undefined): T[] {
  if (Array.isArray(value)) return value.filter((record) => record !== null);
  return typeof value === 'object' && value !== null ? [value] : [];
}

/** The insurer sends some booleans as strings. */
export const isTrue = (value: unknown): boolean => String(value).toLowerCase() === 'true';

export const failedResult = (error: unknown): ServiceResult => ({ dataBody: {}, error });

/** Makes a call awaitable: `const [body, isError] = await toPromise((callback) => logIn(request, callback))`. */
export const toPromise = (call: (callback: ServiceCallback) => Promise<void>): Promise<Parameters<ServiceCallback>> =>
  new Promise((resolve, reject) => {
    call((...answered) => resolve(answered)).catch(reject);
  });

export class ServiceFailure extends Error {
  override name = 'ServiceFailure';

  constructor(readonly data: unknown) {
    super();
  }
}

export async function dataOrThrow(call: Parameters<typeof toPromise>[0]): Promise<Parameters<ServiceCallback>[0]> {
  const [data, isError] = await toPromise(call);
  if (isError) throw new ServiceFailure(data);
  return data;
}
