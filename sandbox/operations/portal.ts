import { decrypt } from '../cipher';
import { ok, type OperationAnswer } from '../operation';

/** Where the services of the portal lie. */
export const portal = '/gateway/vurn/api/portalservicedxp/v1.0.0/';

/** The form in which they answer: a code, and a record where there is one. */
export const coded = (responseCode: number | string, data?: object, responseDescription = ''): OperationAnswer =>
  ok({ response: { responseCode, responseDescription }, data: data ? [data] : [] });

/** What the insurer says of a one-time code. Nothing is sent anywhere: these two always hold. */
export const checkCode = (code: unknown) => {
  if (code === '123456') return 'valid';
  return code === '654321' ? 'expired' : 'wrong';
};

/** The password that a request holds in cipher form; nothing for one in clear text. */
export const passwordIn = (cipherText: unknown) => (typeof cipherText === 'string' ? decrypt(cipherText) : undefined);
