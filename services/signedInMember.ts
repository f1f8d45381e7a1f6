/*
 * Reads the signed-in member's document type and number from the session variables, in the form
 * that requests expect.
 */
import { constantesLocales } from '@/core/constants';
import { obtenerVariableSesion } from '@/core/store';

import type { MemberDocument } from './credentials';
import { documentNumberValue } from './labels';

export async function signedInMember(): Promise<MemberDocument> {
  const { KEY_TIPO_DOCUMENTO, KEY_IDENTIFICACION } = constantesLocales;
  const [documentType, documentNumber] = await Promise.all(
    [KEY_TIPO_DOCUMENTO, KEY_IDENTIFICACION].map(obtenerVariableSesion),
  );
  // Variables that are not set become empty strings, so the caller receives no undefined.
  return { documentType: documentType ?? '', documentNumber: documentNumberValue(documentNumber ?? '') };
}
