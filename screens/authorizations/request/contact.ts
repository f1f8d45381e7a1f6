import { mailError, phoneError, requiredError } from '@/app/forms';
import { landlineOf, residenceOf } from '@/services/personalData';
import type { Persona } from '@/services/types';

/** How the member hears of a request. */
export interface Contact {
  celular: string;
  telefonoFijo: string;
  correoElectronico: string;
}

export const contactOf = (person: Persona): Contact => ({
  celular: String(person.personaNatural?.datosBasicos?.celular ?? ''),
  telefonoFijo: String(landlineOf(residenceOf(person)) ?? ''),
  correoElectronico: person.datosBasicosGenericos.mail ?? '',
});

/** What is wrong with each field. With portability the answer comes by e-mail, else one of cell phone and e-mail will do. */
export function contactErrors({ celular, telefonoFijo, correoElectronico }: Contact, portabilidad: boolean): Contact {
  const needsMail = portabilidad || celular === '';
  return {
    celular: celular === '' && correoElectronico === '' ? requiredError() : phoneError(celular),
    telefonoFijo: phoneError(telefonoFijo),
    correoElectronico: correoElectronico === '' ? (needsMail ? requiredError() : '') : mailError(correoElectronico),
  };
}

/** The field without which the answer can't reach the member. A mistake in a second way to them stops nothing. */
export function fieldInNeed(contact: Contact, portabilidad: boolean): 'celular' | 'correoElectronico' | undefined {
  const errors = contactErrors(contact, portabilidad);
  if (contact.correoElectronico !== '') {
    return contact.celular === '' && errors.correoElectronico ? 'correoElectronico' : undefined;
  }
  if (portabilidad) return 'correoElectronico';
  return errors.celular ? 'celular' : undefined;
}
