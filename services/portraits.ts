/*
 * Fetches members' portraits, uploads a new one, and turns a stored photo value into a usable URL.
 * Both requests go to the portal without the relay and pass their result to the caller's callback.
 * They differ in how they treat a refusal and in their time limits.
 */
import { constantesLocales } from '@/core/constants';
import { callService, obtenerFecha, obtenerIpEnSesion, type ServiceCallback } from '@/core/requests';
import { removeValue } from '@/core/store';

import { answer, answerMutation } from './answer';
import { documentNumberValue } from './labels';
import { portalUrl } from './urls';

const { HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_ID_USUARIO, KEY_ST_TOKEN } = constantesLocales;

interface PortraitRequest {
  documentType: string;
  documentNumber: number | string;
}

/**
 * Applied to each person in a list. A single person is sent as the caller gave it.
 */
const withNumber = ({ documentType, documentNumber }: PortraitRequest): PortraitRequest => ({
  documentType,
  documentNumber: documentNumberValue(documentNumber),
});

/** Fetches portraits (Base64 in `data[].urlPhoto`). A refused request is not repeated. */
export async function getPortraits(
  persons: PortraitRequest | PortraitRequest[],
  callback: ServiceCallback,
  abortSignal?: AbortSignal,
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: portalUrl('URL_SERVICE_LIFERAY_SECURITY_PORTRAITS'),
    body: Array.isArray(persons) ? persons.map(withNumber) : persons,
    timeLimit: '90000',
    lists: ['data'],
    relay: false,
    abortSignal,
    // No response counts as a refusal here, so a 401 comes back as an ordinary result and is
    // handled below.
    refused: () => false,
  });
  // The stored token goes before the callback runs, so a request started from the callback does
  // not find it in storage.
  if (result.status === 401) await removeValue(KEY_ST_TOKEN);
  answer(callback, result);
}

/** `data[0].urlImg` in the response is the stored portrait, in Base64. */
export async function cambiarFoto(
  body: { portrait: string; userId: number | string },
  callback: ServiceCallback,
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: portalUrl('URL_CAMBIAR_FOTO'),
    headers: async (authorization) => ({
      Authorization: authorization,
      ipAddress: await obtenerIpEnSesion(),
      fechaPeticion: obtenerFecha(),
      'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
      tipoUsuario: HEADER_ID_USUARIO,
    }),
    body,
    timeLimit: '60000',
    lists: ['data'],
    relay: false,
  });
  answerMutation(callback, result, result.dataBody);
}

/** The URL can be in double quotes. A data URL that ends with a comma has no content. */
export function portraitUrl(photo: unknown): string | undefined {
  // Strips at most one quote from each end. This must come before the comma test:
  // `"data:image/png;base64,"` ends with a quote, and only without it is the missing content
  // noticed. Values that are not strings count as empty.
  const address = typeof photo === 'string' ? photo.replace(/^"|"$/g, '') : '';
  return address === '' || address.endsWith(',') ? undefined : address;
}
