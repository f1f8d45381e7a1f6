/*
 * Reads the contact details recorded for a person, checks typed details against them, and picks
 * the one field that keeps the form from being sent. `fieldToCorrect` expects the errors that
 * `contactErrors` returned for the same typed values and portability. Both values and errors have
 * the shape of `Contact`: an empty string means "not given" in the one and "no error" in the
 * other.
 */
import { isUnchangedValidEmail, isUnchangedValidPhone, mailError, phoneError, requiredError } from '@/app/forms';
import { landlineOf, residenceOf } from '@/services/personalData';
import type { Persona } from '@/services/types';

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

export function contactErrors(recorded: Contact, typed: Contact, portabilidad: boolean): Contact {
  const { celular, telefonoFijo, correoElectronico: mail } = typed;
  const isPhoneProven = isUnchangedValidPhone(recorded.celular, celular);
  const isMailProven = isUnchangedValidEmail(recorded.correoElectronico, mail);
  // The e-mail address may stay empty only beside a cell phone number and without portability:
  // "3005550177" alone passes, but with portability the address is required.
  const isMailLeftOut = mail === '' && celular !== '' && !portabilidad;
  return {
    celular: isPhoneProven ? '' : phoneError(celular) || (mail === '' ? requiredError(celular) : ''),
    telefonoFijo: phoneError(telefonoFijo),
    correoElectronico: isMailProven || isMailLeftOut ? '' : requiredError(mail) || mailError(mail),
  };
}

/** Members with portability need a valid e-mail address. Others need that or a valid cell phone number. */
export function fieldToCorrect(
  typed: Contact,
  errors: Contact,
  portabilidad: boolean,
): 'celular' | 'correoElectronico' | undefined {
  // An empty field can be free of errors and still reach nobody, so both conditions are needed.
  const reaches = (field: keyof Contact) => typed[field] !== '' && errors[field] === '';
  if (reaches('correoElectronico') || (!portabilidad && reaches('celular'))) return undefined;
  return errors.celular && !portabilidad ? 'celular' : 'correoElectronico';
}
