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
  /** Encrypted. Not needed to look up the contact details. */
  password?: string;
}

export interface ContactCheckAnswer {
  /** 0 if document and password match, 8 if they do not. */
  response?: { responseCode: number | string };
  data?: {
    /** "lock" or "expired" if the account cannot be used as it is. */
    statusUser: string;
    /** Days until the password expires. Missing if the insurer sends null. */
    valityDays?: number | string;
    /** Where a code can be sent. Empty or missing if the insurer does not know it. */
    eMail?: string;
    movil?: string;
    securedDevices?: { MAC: string }[];
  }[];
}

/** Checks an account before a sign-in. The error `{ status: 500 }` means that the member has no account yet. */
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

export const canReceiveCode = ({ eMail, movil }: { eMail?: string; movil?: string }): boolean =>
  eMail !== '' && movil !== '' && Boolean(eMail ?? movil);

/** Sends a one-time code. */
export async function verificationCode(body: CodeSendRequest, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_SERVICE_VERIFICATION_CODE'),
    body,
  });
  answer(callback, result);
}
