/*
 * Gathers what a certificate screen needs to know about the signed-in member: the stored person,
 * the name, document and e-mail address taken from it, and the photo. Without a stored person the
 * result is undefined, which the caller has to handle.
 */
import { ObserverPhoto } from '@/app/observers';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

/** The record may contain a note such as "NO TIENE" instead of an e-mail address. */
export const mailOf = ({ datosBasicosGenericos: { mail } }: Persona): string =>
  mail?.includes('@') ? mail.trim() : '';

export async function storedMember() {
  const [person, photoUrl] = await Promise.all([signedInPerson(), ObserverPhoto.getPhoto()]);
  if (!person) return undefined;
  const { tipoIdentificacion, numIdentificacion } = person.datosBasicosGenericos;
  // Without `personaNatural` all four parts are undefined, and the joined name is empty.
  const { primerNombre, segundoNombre, primerApellido, segundoApellido } = person.personaNatural?.datosBasicos ?? {};
  return {
    person,
    nombre: [primerNombre, segundoNombre, primerApellido, segundoApellido].filter(Boolean).join(' '),
    tipoDocumento: tipoIdentificacion,
    numDoc: String(numIdentificacion),
    mail: mailOf(person),
    photoUrl,
  };
}

export type StoredMember = NonNullable<Awaited<ReturnType<typeof storedMember>>>;
