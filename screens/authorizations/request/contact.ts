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

/** With portability the answer comes by e-mail, else one of cell phone and e-mail will do. */
const needsMail = ({ celular }: Contact, portabilidad: boolean) => portabilidad || celular === '';

/** What is wrong with each field. An address on record has brought the insurer's mail so far. */
export function contactErrors(recorded: Contact, typed: Contact, portabilidad: boolean): Contact {
  const { celular, telefonoFijo, correoElectronico: address } = typed;
  const isProven = address === recorded.correoElectronico && address.includes('@');
  const isLeftOut = address === '' && !needsMail(typed, portabilidad);
  return {
    celular: celular === '' && address === '' ? requiredError() : phoneError(celular),
    telefonoFijo: phoneError(telefonoFijo),
    correoElectronico: isProven || isLeftOut ? '' : requiredError(address) || mailError(address),
  };
}

/** The field without which the answer can't reach the member. A mistake in a second way to them stops nothing. */
export function fieldInNeed(
  typed: Contact,
  errors: Contact,
  portabilidad: boolean,
): 'celular' | 'correoElectronico' | undefined {
  if (typed.correoElectronico === '' && !portabilidad) return errors.celular ? 'celular' : undefined;
  return needsMail(typed, portabilidad) && errors.correoElectronico ? 'correoElectronico' : undefined;
}
