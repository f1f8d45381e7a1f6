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

/** The field without which the answer can't reach the member. A mistake in a second way to them stops nothing. */
export function fieldInNeed(contact: Contact, portabilidad: boolean): 'celular' | 'correoElectronico' | undefined {
  const errors = contactErrors(contact, portabilidad);
  if (contact.correoElectronico !== '') {
    return contact.celular === '' && errors.correoElectronico ? 'correoElectronico' : undefined;
  }
  if (portabilidad) return 'correoElectronico';
  return errors.celular ? 'celular' : undefined;
}
