import dayjs from 'dayjs';

import type { EmployerEntry } from '@/services/employers';

import { yearOf } from '../years';

/** A time during which the member has paid contributions. */
export interface Employment {
  /** "DEPENDIENTE", "INDEPENDIENTE" or "PENSIONADO". */
  tipoEmpleado: string;
  nombreEmpleador: string;
  tipoIdentificacionEmpleador: string;
  numeroIdentificacionEmpleador: string;
  /** YYYY-MM-DD, as the other date. */
  periodoInicial: string;
  /** Today while it goes on. */
  periodoFinal: string;
}

/** Of earlier ones there are no certificates. */
const FIRST_YEAR = 2013;

/** Leaves out what had ended before the oldest date, and what lacks a period or an employer. */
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

/** The newest first. */
export function yearsOf(records: Employment[]): number[] {
  const years = records.flatMap(({ periodoInicial, periodoFinal }) => {
    const first = Math.max(yearOf(periodoInicial), FIRST_YEAR);
    return Array.from({ length: yearOf(periodoFinal) - first + 1 }, (_year, index) => first + index);
  });
  return [...new Set(years)].sort((one, other) => other - one);
}

/** Somebody can have worked for the same employer twice. Of one without a number nothing can be certified. */
export const employersOf = (records: Employment[]): Employment[] =>
  records.filter(
    ({ numeroIdentificacionEmpleador: number }, index) =>
      number && records.findIndex((record) => record.numeroIdentificacionEmpleador === number) === index,
  );
