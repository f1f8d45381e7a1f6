import { digitsError, errorIfChanged, lengthError, MESSAGES, requiredError } from '@/app/forms';
import type { Persona } from '@/services/types';

import { birthDay } from '../dates';

export const DAY_FORMAT = 'DD/MM/YYYY';

/** The fields are in the order of the form, and have the insurer's names. */
export function basicDataOf({ datosBasicosGenericos: self, personaNatural }: Persona) {
  const { primerNombre, segundoNombre, primerApellido, segundoApellido, fechaNacimiento, genero } =
    personaNatural?.datosBasicos ?? {};
  return {
    TIPDOC: self.tipoIdentificacion,
    NUMDOC: String(self.numIdentificacion),
    PRIMNOMBRE: primerNombre ?? '',
    SEGNOMBRE: segundoNombre ?? '',
    PRIMAPELLIDO: primerApellido ?? '',
    SEGAPELLIDO: segundoApellido ?? '',
    FENACIMIENTO: birthDay(fechaNacimiento)?.format(DAY_FORMAT) ?? '',
    GENERO: genero ?? '',
  };
}

export type BasicData = ReturnType<typeof basicDataOf>;
export type BasicField = keyof BasicData;

const { alphanumeric, letters } = MESSAGES.es;

const nameError = (name: string, maxLength = 50): string =>
  lengthError(name, maxLength) || (/[^A-Za-z\u00C0-\u00FF\s]/.test(name) ? letters : '');

/** Requires a first name or surname only if the record has one, because some people have a single name. */
const firstNameError = (name: string, recorded: string): string =>
  (recorded && requiredError(name.trim())) || nameError(name);

const checks: Record<BasicField, (value: string, recorded: string) => string> = {
  TIPDOC: (code) => requiredError(code) || nameError(code, 20),
  NUMDOC: (number) => requiredError(number.trim()) || digitsError(number.trim(), 50),
  PRIMNOMBRE: firstNameError,
  SEGNOMBRE: (name) => nameError(name),
  PRIMAPELLIDO: firstNameError,
  SEGAPELLIDO: (name) => nameError(name),
  FENACIMIENTO: (day) => lengthError(day, DAY_FORMAT.length),
  GENERO: (gender) => requiredError(['F', 'M'].find((known) => known === gender)),
};

const PASSPORT = 'PA';

/** Whether the document number can contain letters. */
export const hasLetters = ({ TIPDOC }: BasicData): boolean => TIPDOC === PASSPORT;

const passportError = (number: string) =>
  requiredError(number.trim()) || lengthError(number, 50) || (/^[a-z\d]+$/i.test(number.trim()) ? '' : alphanumeric);

export function basicDataErrors(recorded: BasicData, typed: BasicData): BasicData {
  const activeChecks = hasLetters(typed) ? { ...checks, NUMDOC: passportError } : checks;
  // After a change of the document type, check an unchanged number, too: only passport numbers can contain letters.
  const trusted = typed.TIPDOC === recorded.TIPDOC ? recorded : { ...recorded, NUMDOC: '' };
  const errorOf = (field: BasicField) =>
    errorIfChanged(trusted[field], typed[field], (value) => activeChecks[field](value, recorded[field]));
  return Object.fromEntries((Object.keys(checks) as BasicField[]).map((field) => [field, errorOf(field)])) as BasicData;
}

/** Returns "FIELD@old@new" for each change, joined by "|", or an empty string if nothing has changed. */
export const changeList = (recorded: BasicData, typed: BasicData): string =>
  (Object.keys(recorded) as BasicField[])
    .map((field) => ({ field, before: recorded[field], after: typed[field].trim() }))
    .filter(({ before, after }) => before.trim() !== after)
    .map(({ field, before, after }) => `${field}@${before}@${after.toUpperCase()}`)
    .join('|');
