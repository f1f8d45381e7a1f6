import { MESSAGES, RULES } from '@/app/forms';
import { validTelefonoCelular } from '@/core/requests';
import { parsedParameter } from '@/core/store';
import type { Persona, PersonaDireccion } from '@/services/types';

/** How the member hears of a request. */
export interface Contact {
  celular: string;
  telefonoFijo: string;
  correoElectronico: string;
}

export const residenceOf = (person?: Persona): PersonaDireccion | undefined =>
  person?.personaNatural?.datosContacto?.find(({ tipoDireccion }) => tipoDireccion === 'RESIDENCIAL');

export const contactOf = (person: Persona): Contact => ({
  celular: String(person.personaNatural?.datosBasicos?.celular ?? ''),
  telefonoFijo: String(residenceOf(person)?.telefono?.at(-1)?.numero ?? ''),
  correoElectronico: person.datosBasicosGenericos.mail ?? '',
});

const { numbers, maxlength, email } = MESSAGES.es;

const phoneError = (number: string) => {
  if (number.length > 13) return maxlength;
  return validTelefonoCelular(number) ? numbers : '';
};

const mailError = (address: string) => {
  if (address.length > 100) return maxlength;
  return RULES.email.test(address) ? '' : email;
};

/** What is wrong with each field. With portability the answer comes by e-mail, else one of cell phone and e-mail will do. */
export function contactErrors({ celular, telefonoFijo, correoElectronico }: Contact, portabilidad: boolean): Contact {
  const { required } = parsedParameter('MSG_VALIDATE_REQUIRED_FIELD');
  const needsMail = portabilidad || celular === '';
  return {
    celular: celular === '' && correoElectronico === '' ? required : phoneError(celular),
    telefonoFijo: phoneError(telefonoFijo),
    correoElectronico: correoElectronico === '' ? (needsMail ? required : '') : mailError(correoElectronico),
  };
}

/** Whether the answer can reach the member: a mistake in the second way to them stops nothing. */
export function canBeReached(contact: Contact, portabilidad: boolean): boolean {
  const errors = contactErrors(contact, portabilidad);
  if (contact.correoElectronico === '') return !portabilidad && errors.celular === '';
  return contact.celular !== '' || errors.correoElectronico === '';
}
