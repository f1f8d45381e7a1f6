import { ObserverPhoto } from '@/app/observers';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

/** Returns the e-mail address of the member, or "" if the record has something else there, such as "NO TIENE". */
export const mailOf = ({ datosBasicosGenericos: { mail } }: Persona): string =>
  mail?.includes('@') ? mail.trim() : '';

/** Returns the signed-in member's data for cards and certificates, or undefined if the session has ended. */
export async function storedMember() {
  const [person, photoUrl] = await Promise.all([signedInPerson(), ObserverPhoto.getPhoto()]);
  if (!person) return undefined;
  const { tipoIdentificacion, numIdentificacion } = person.datosBasicosGenericos;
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
