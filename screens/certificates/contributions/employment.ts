/*
 * Turns the nested employer entries into flat employment records, then derives from them the years
 * and employers that a member can choose. An employer with several periods has several records.
 */
import dayjs from 'dayjs';

import type { EmployerEntry } from '@/services/employers';

import { yearOf } from '../years';

export interface Employment {
  /** "DEPENDIENTE", "INDEPENDIENTE" or "PENSIONADO". */
  tipoEmpleado: string;
  nombreEmpleador: string;
  tipoIdentificacionEmpleador: string;
  /**
   * Empty if the entry's number has no value.
   */
  numeroIdentificacionEmpleador: string;
  /** YYYY-MM-DD */
  periodoInicial: string;
  /** YYYY-MM-DD. Today if the period has not ended. */
  periodoFinal: string;
}

/** There are no certificates for earlier years. */
const FIRST_YEAR = 2013;

/**
 * Entries without both identifiers or a period are skipped. Dates are compared as text, which
 * works because YYYY-MM-DD sorts chronologically.
 */
export function employmentOf(entries: EmployerEntry[], oldest: string): Employment[] {
  const today = dayjs().format('YYYY-MM-DD');
  return entries
    .flatMap(({ typeWorker, name, identify: [type, number] = [], Period }) =>
      type && number && Period
        ? {
            tipoEmpleado: typeWorker,
            nombreEmpleador: name,
            tipoIdentificacionEmpleador: String(type.value),
            numeroIdentificacionEmpleador: String(number.value ?? ''),
            periodoInicial: Period.start,
            periodoFinal: Period.end || today,
          }
        : [],
    )
    .filter(({ periodoFinal }) => periodoFinal >= oldest);
}

export function yearsOf(records: Employment[]): number[] {
  const years = records.flatMap(({ periodoInicial, periodoFinal }) => {
    // A period from 2011 to 2014 starts at 2013 here and yields 2013 and 2014.
    const first = Math.max(yearOf(periodoInicial), FIRST_YEAR);
    // A period that ended before `FIRST_YEAR` gives a length of 0 or less, hence no years.
    return Array.from({ length: yearOf(periodoFinal) - first + 1 }, (_year, index) => first + index);
  });
  return [...new Set(years)].sort((one, other) => other - one);
}

/** There are no certificates for employers without a document number. */
export const employersOf = (records: Employment[]): Employment[] =>
  records.filter(
    ({ numeroIdentificacionEmpleador: number }, index) =>
      number && records.findIndex((record) => record.numeroIdentificacionEmpleador === number) === index,
  );
