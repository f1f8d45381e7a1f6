import { decrypt } from '../cipher';
import { ok, type OperationAnswer } from '../operation';

/** The base path of the insurer's portal, which provides sign-in, accounts, member cards and other services. */
export const portal = '/gateway/vurn/api/portalservicedxp/v1.0.0/';

/** Creates a response in the format of the portal: a code and an optional record. */
export const portalResponse = (
  responseCode: number | string,
  data?: object,
  responseDescription = '',
): OperationAnswer => ok({ response: { responseCode, responseDescription }, data: data ? [data] : [] });

/** Checks a one-time code. The sandbox doesn't send any: 123456 is always valid, and 654321 has always expired. */
export const checkCode = (code: unknown) => {
  if (code === '123456') return 'valid';
  return code === '654321' ? 'expired' : 'wrong';
};

/** Decrypts the password in a request. Returns undefined if it is not encrypted. */
export const decryptPassword = (cipherText: unknown) =>
  typeof cipherText === 'string' ? decrypt(cipherText) : undefined;
