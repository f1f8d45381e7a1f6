import { undefinedToNull } from '@/core/requests';
import type { ObtainFileRequest } from '@/services/obtainFileRequest';

/** The forms of the file server consist of such pairs. Values are strings, and each kind of pair has its own prefix. */
export const pair = (prefix: string, type: string, value?: number | string | null) => ({
  [`${prefix}_type`]: type,
  [`${prefix}_value`]: value && String(value),
});

/** The e-mail address to which the server may send the certificate. */
export const telecom = (email: string) => [{ tc_system: 'CORREO_ELECTRONICO', tc_value: email }];

export const fileForm = (request: object): ObtainFileRequest => ({ ObtainFileRequest: [undefinedToNull(request)] });

/** Whether the file server returned a PDF. Its other responses are short texts. */
export const isDocument = (answer: string): boolean => answer.length > 500;
