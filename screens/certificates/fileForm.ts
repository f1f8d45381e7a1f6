import { undefinedToNull } from '@/core/requests';
import type { ObtainFileRequest } from '@/services/obtainFileRequest';

/** Forms for the file server consist of these pairs. Each part of a form has its own prefix. */
export const pair = (prefix: string, type: string, value?: number | string | null) => ({
  [`${prefix}_type`]: type,
  [`${prefix}_value`]: value && String(value),
});

/** The e-mail address that the server may send the certificate to. */
export const telecom = (email: string) => [{ tc_system: 'CORREO_ELECTRONICO', tc_value: email }];

export const fileForm = (request: object): ObtainFileRequest => ({ ObtainFileRequest: [undefinedToNull(request)] });

/** The file server returns either a PDF or a short message. */
export const isDocument = (answer: string): boolean => answer.length > 500;
