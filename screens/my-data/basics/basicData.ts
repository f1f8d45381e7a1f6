import { digitsError, lengthError, MESSAGES, requiredError } from '@/app/forms';
import type { Persona } from '@/services/types';

import { birthDay } from '../dates';

export const DAY_FORMAT = 'DD/MM/YYYY';

/** Who a person is, by the names that the insurer has for the fields, in the order of the form. */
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

const { letters } = MESSAGES.es;

/** What is wrong with a name that may be empty. */
const nameError = (name: string, most = 50): string =>
  lengthError(name, most) || (/[^A-Za-z\u00C0-\u00FF\s]/.test(name) ? letters : '');

const checks: Record<BasicField, (value: string) => string> = {
  TIPDOC: (code) => requiredError(code) || nameError(code, 20),
  NUMDOC: (number) => requiredError(number.trim()) || digitsError(number.trim(), 50),
  PRIMNOMBRE: (name) => requiredError(name) || nameError(name),
  SEGNOMBRE: (name) => nameError(name),
  PRIMAPELLIDO: (name) => requiredError(name) || nameError(name),
  SEGAPELLIDO: (name) => nameError(name),
  FENACIMIENTO: (day) => lengthError(day, DAY_FORMAT.length),
  GENERO: (gender) => requiredError(['F', 'M'].find((known) => known === gender)),
};

/** What is wrong with each field. What is on record is right: a member can't correct one thing by getting stuck at another. */
export function basicDataErrors(recorded: BasicData, typed: BasicData): BasicData {
  const errorOf = (field: BasicField) =>
    recorded[field] && typed[field] === recorded[field] ? '' : checks[field](typed[field]);
  return Object.fromEntries((Object.keys(checks) as BasicField[]).map((field) => [field, errorOf(field)])) as BasicData;
}

/** "FIELD@old@new" for each change, joined by "|"; empty when there is none. */
export const changeList = (recorded: BasicData, typed: BasicData): string =>
  (Object.keys(recorded) as BasicField[])
    .map((field) => ({ field, before: recorded[field], after: typed[field].trim() }))
    .filter(({ before, after }) => before.trim() !== after)
    .map(({ field, before, after }) => `${field}@${before}@${after.toUpperCase()}`)
    .join('|');
