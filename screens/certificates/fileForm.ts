import { undefinedToNull } from '@/core/requests';
import type { ObtainFileRequest } from '@/services/obtainFileRequest';

/** Of such pairs the forms of the file server are made, which are texts. Each kind has a prefix of its own. */
export const pair = (prefix: string, type: string, value?: number | string | null) => ({
  [`${prefix}_type`]: type,
  [`${prefix}_value`]: value && String(value),
});

/** Where the server may send the certificate. */
export const telecom = (email: string) => [{ tc_system: 'CORREO_ELECTRONICO', tc_value: email }];

export const fileForm = (request: object): ObtainFileRequest => ({ ObtainFileRequest: [undefinedToNull(request)] });

/** Whether the file server's answer is a PDF. What it says in its place is shorter. */
export const isDocument = (answer: string): boolean => answer.length > 500;
