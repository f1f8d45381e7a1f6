import { callService, type ServiceCallback } from '@/core/requests';

import { answer } from './answer';
import { portalUrl } from './urls';

interface CodeSendRequest {
  documentType: string;
  documentNumber: number | string;
  methodContactMail: boolean;
  methodContactMovil: boolean;
}

export interface ContactCheckRequest extends CodeSendRequest {
  /** In cipher form; absent when only the contact data are wanted. */
  password?: string;
}

/** The body that `contractVerificationCode` answers. */
export interface ContactCheckAnswer {
  /** 0 when document and password match, 8 when they do not. */
  response?: { responseCode: number | string };
  data?: {
    /** "lock" or "expired" where the account cannot be used as it is. */
    statusUser: string;
    /** Days until the password expires. Left out when the insurer sends null. */
    valityDays?: number | string;
    /** Where a code can be sent to; empty or left out when the insurer knows no such address. */
    eMail?: string;
    movil?: string;
    securedDevices?: { MAC: string }[];
  }[];
}

/** Checks an account before a sign-in. The failure `{ status: 500 }` means that the member has none yet. */
export async function contractVerificationCode(body: ContactCheckRequest, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_CONTACT_VERIFICATION_CODE'),
    body,
    lists: ['data', 'securedDevices'],
    refused: ({ status }) => status === 401 || status === 403,
    keepTicket: ({ status }) => status === 403,
  });
  answer(callback, result, result.status === 500 ? { status: 500 } : null);
}

/** Whether a code may be sent to an account: not where phone or e-mail is empty, or both are left out. */
export const canReceiveCode = ({ eMail, movil }: { eMail?: string; movil?: string }): boolean =>
  eMail !== '' && movil !== '' && Boolean(eMail ?? movil);

/** Has a one-time code sent to the phone, the e-mail address or both. */
export async function verificationCode(body: CodeSendRequest, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_VERIFICATION_CODE'),
    body,
  });
  answer(callback, result);
}
