/*
 * Holds what the portal operations share: their base path, the envelope of their answers, and the
 * handling of codes and passwords.
 */
import { decrypt } from '../cipher';
import { ok, type OperationAnswer } from '../operation';

export const portal = '/gateway/vurn/api/portalservicedxp/v1.0.0/';

/**
 * The code is part of the body: even a 404 is sent through ok. Without data, the list is empty.
 */
export const portalResponse = (
  responseCode: number | string,
  data?: object,
  responseDescription = '',
): OperationAnswer => ok({ response: { responseCode, responseDescription }, data: data ? [data] : [] });

/** The sandbox sends no one-time codes, so it accepts a fixed one. */
export const checkCode = (code: unknown) => {
  if (code === '123456') return 'valid';
  return code === '654321' ? 'expired' : 'wrong';
};

export const decryptPassword = (cipherText: unknown) =>
  typeof cipherText === 'string' ? decrypt(cipherText) : undefined;
