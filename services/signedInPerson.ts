import { constantesLocales } from '@/core/constants';
import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';

import { informacionUsuario, isPersona } from './personalData';
import { signedInMember } from './signedInMember';
import type { Persona } from './types';

const { KEY_PERSONA } = constantesLocales;

/** What is stored of the member whose session it is. */
export async function signedInPerson(): Promise<Persona | undefined> {
  const person = await getObjectFromAsyncStorage(KEY_PERSONA);
  return isPersona(person) ? person : undefined;
}

/**
 * Asks the insurer for the member's record, which takes the place of the stored one. For `useLoad`, whose `isCurrent`
 * says when it comes too late: the session may be another member's by then.
 */
export async function refreshSignedInPerson(isCurrent: () => boolean): Promise<Persona> {
  const { documentType, documentNumber } = await signedInMember();
  const person = await informacionUsuario({ tipoidentificacion: documentType, numidentificacion: documentNumber });
  if (isCurrent()) await setObjectFromAsyncStorage(KEY_PERSONA, person);
  return person;
}
