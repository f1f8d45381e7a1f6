import { ObserverPhoto } from '@/app/observers';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

/** Where certificates can go. What has no "@", such as "NO TIENE", is no address. */
export const mailOf = ({ datosBasicosGenericos: { mail } }: Persona): string =>
  mail?.includes('@') ? mail.trim() : '';

/** Whose certificates they are, as the person cards show it. Nobody when no session is left. */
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
