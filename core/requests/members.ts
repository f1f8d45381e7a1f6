/*
 * Prepares member data for display and storage: names, phone checks, member types, and the masked
 * contact details for one-time codes. These helpers work on their arguments and the constants
 * alone, except that the contact details go to the store and the photos come from a service.
 */
import { constantesLocales, EPS } from '../constants';
import { configuracionAmbiente } from '../environment';
import { parameter, setValueFromAsyncStorage } from '../store';
import { service_method } from './pipeline';
import { standardHeaders } from './standardHeaders';
import type { ServiceResult } from './types';

/**
 * Returns before the writes have finished. Both keys are written on each call, with null for a
 * missing or empty value, so details of an earlier member don't remain.
 */
export function saveEmailAndPhoneUserWithAsteriks({ movil, eMail }: { movil?: string; eMail?: string }): void {
  const { KEY_VERIFICATION_CODE_EMAIL, KEY_VERIFICATION_CODE_PHONE } = constantesLocales;
  // The store has already logged the error.
  setValueFromAsyncStorage(KEY_VERIFICATION_CODE_EMAIL, eMail || null).catch(() => {});
  setValueFromAsyncStorage(KEY_VERIFICATION_CODE_PHONE, movil || null).catch(() => {});
}

/** "GOMEZ_RUIZ,ANA_MARIA" becomes "ANA MARIA GOMEZ RUIZ". */
export function modificarNombre(name: string): string;
export function modificarNombre(name?: string): string | undefined;
export function modificarNombre(name?: string): string | undefined {
  // A name without a comma is taken to be in display order already, and undefined is passed
  // through.
  if (!name?.includes(',')) return name;
  const [surnames = '', givenNames = ''] = name.split(',');
  // Given names that end in "_" would leave a double space: "GOMEZ_RUIZ,ANA_" first becomes
  // "ANA__GOMEZ_RUIZ".
  return `${givenNames}_${surnames}`.replaceAll('_', ' ').replace('  ', ' ');
}

export const capitalizeLetters = (text?: string): string =>
  (text ?? '')
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** Despite its name, this returns true if the text contains anything but digits and backspaces. */
export const validTelefonoCelular = (text?: string): boolean => /[^0-9\b]/.test(text ?? '');

export function getTipoUsuario({
  idProduct,
  idRol,
}: {
  idProduct: string | number;
  idRol: string;
}): string | undefined {
  const { TIPOS_USUARIOS, SEGUNDO_COTIZANTE, UPC_ADICIONAL } = constantesLocales;
  // Converted because the product can arrive as "30" or 30. The role is compared as a string,
  // without conversion.
  if (Number(idProduct) !== EPS) return undefined;
  const isOneOf = (roles: readonly string[]) => roles.includes(idRol);
  if (isOneOf(TIPOS_USUARIOS.segundoCotizante)) return SEGUNDO_COTIZANTE;
  if (isOneOf(TIPOS_USUARIOS.upcAdicional)) return UPC_ADICIONAL;
  return undefined;
}

/**
 * Gives undefined if the request rejects. A response with an error status still comes back as a
 * result, so callers have to check both.
 */
export async function obtenerFotosUsuarios(body: unknown, token: string): Promise<ServiceResult | undefined> {
  const url = configuracionAmbiente.URL_LIFERAY_EPS + parameter('URL_SERVICE_LIFERAY_SECURITY_PORTRAITS');
  const { POST_METHOD } = constantesLocales;
  return service_method(url, POST_METHOD, await standardHeaders(token), body).catch(() => undefined);
}
