import { isUnchangedValidEmail, isUnchangedValidPhone, mailError, phoneError, requiredError } from '@/app/forms';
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

/** What is wrong with each field. */
export function contactErrors(recorded: Contact, typed: Contact, portabilidad: boolean): Contact {
  const { celular, telefonoFijo, correoElectronico: address } = typed;
  const isPhoneProven = isUnchangedValidPhone(recorded.celular, celular);
  const isMailProven = isUnchangedValidEmail(recorded.correoElectronico, address);
  const isMailLeftOut = address === '' && celular !== '' && !portabilidad;
  return {
    celular: isPhoneProven ? '' : phoneError(celular) || (address === '' ? requiredError(celular) : ''),
    telefonoFijo: phoneError(telefonoFijo),
    correoElectronico: isMailProven || isMailLeftOut ? '' : requiredError(address) || mailError(address),
  };
}

/**
 * The field without which the answer can't reach the member. With portability it comes by e-mail, else one of cell phone
 * and e-mail will do: a mistake in the other one stops nothing.
 */
export function fieldInNeed(
  typed: Contact,
  errors: Contact,
  portabilidad: boolean,
): 'celular' | 'correoElectronico' | undefined {
  const reaches = (field: keyof Contact) => typed[field] !== '' && errors[field] === '';
  if (reaches('correoElectronico') || (!portabilidad && reaches('celular'))) return undefined;
  return errors.celular && !portabilidad ? 'celular' : 'correoElectronico';
}
