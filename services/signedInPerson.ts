/*
 * Reads the signed-in person from storage and replaces the stored record with a fresh one from the
 * insurer. A stored value that fails `isPersona` is treated as absent.
 */
import { constantesLocales } from '@/core/constants';
import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';

import { informacionUsuario, isPersona } from './personalData';
import { signedInMember } from './signedInMember';
import type { Persona } from './types';

const { KEY_PERSONA } = constantesLocales;

export async function signedInPerson(): Promise<Persona | undefined> {
  const person = await getObjectFromAsyncStorage(KEY_PERSONA);
  return isPersona(person) ? person : undefined;
}

/** Another member may sign in during the request. `isCurrent` (from `useLoad`) then returns false. */
export async function refreshSignedInPerson(isCurrent: () => boolean): Promise<Persona> {
  const { documentType, documentNumber } = await signedInMember();
  const person = await informacionUsuario({ tipoidentificacion: documentType, numidentificacion: documentNumber });
  // Asked after the request, not before, or a late answer could overwrite another member's record.
  // The person is returned either way.
  if (isCurrent()) await setObjectFromAsyncStorage(KEY_PERSONA, person);
  return person;
}
