import dayjs from 'dayjs';

import { type Employment, employersOf, yearsOf } from './employment';

export const APORTES = { id: 'RPT_BH_APT', valor: 'Aportes' };
export const PAZ_Y_SALVO = { id: 'RPT_BH_PYS', valor: 'Paz y Salvo' };

const INDEPENDIENTE = 'INDEPENDIENTE';

const CERTIFICATES_BY_WORKER: Record<string, (typeof APORTES)[]> = {
  DEPENDIENTE: [APORTES],
  [INDEPENDIENTE]: [APORTES, PAZ_Y_SALVO],
  PENSIONADO: [APORTES],
};

/** A new choice resets the ones that depend on it. */
export interface Choice {
  tipoEmpleado?: string;
  /** The code of the certificate. */
  certificate?: string;
  /** The document number of the employer. */
  employer?: string;
  year?: string;
  /** `from` is any day of the first month, and `to` any day of the last one, as YYYY/MM/D. */
  from?: string;
  to?: string;
}

export function formOf(records: Employment[], choice: Choice) {
  const workers = [...new Set(records.map(({ tipoEmpleado }) => tipoEmpleado))];
  const worker = choice.tipoEmpleado ?? (workers.length === 1 ? workers[0] : undefined);
  const certificates = CERTIFICATES_BY_WORKER[worker ?? ''] ?? [];
  const certificate =
    certificates.find(({ id }) => id === choice.certificate) ??
    (certificates.length === 1 ? certificates[0] : undefined);

  const ofWorker = records.filter(({ tipoEmpleado }) => tipoEmpleado === worker);
  const ofEmployer = records.filter((record) => record.numeroIdentificacionEmpleador === choice.employer);
  return {
    workers,
    worker,
    certificates,
    certificate,
    /** Independent workers have no employer. */
    employers: certificate && worker !== INDEPENDIENTE ? employersOf(ofWorker) : undefined,
    employer: ofEmployer.at(-1),
    years: certificate === APORTES ? yearsOf(ofEmployer.length > 0 ? ofEmployer : ofWorker) : undefined,
  };
}

export function periodOf({ certificate }: ReturnType<typeof formOf>, { year, from, to }: Choice) {
  if (certificate === APORTES) return year ? { start: `${year}-01-01`, end: `${year}-12-31` } : undefined;
  return certificate && from && to
    ? {
        start: dayjs(from).startOf('month').format('YYYY-MM-DD'),
        end: dayjs(to).endOf('month').format('YYYY-MM-DD'),
      }
    : undefined;
}
