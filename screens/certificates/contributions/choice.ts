import dayjs from 'dayjs';

import { type Employment, employersOf, yearsOf } from './employment';

export const APORTES = { id: 'RPT_BH_APT', valor: 'Aportes' };
export const PAZ_Y_SALVO = { id: 'RPT_BH_PYS', valor: 'Paz y Salvo' };

const INDEPENDIENTE = 'INDEPENDIENTE';

/** Which certificates each kind of worker can have. */
const CERTIFICATES: Record<string, (typeof APORTES)[]> = {
  DEPENDIENTE: [APORTES],
  [INDEPENDIENTE]: [APORTES, PAZ_Y_SALVO],
  PENSIONADO: [APORTES],
};

/** What the member has chosen so far. Each choice takes back those that hang on it. */
export interface Choice {
  tipoEmpleado?: string;
  /** Its code. */
  certificate?: string;
  /** The employer's number. */
  employer?: string;
  year?: string;
  /** Any day of the first and of the last month: YYYY/MM/D. */
  from?: string;
  to?: string;
}

/** What there is to choose now, and what is chosen: also that to which there is no alternative. */
export function formOf(records: Employment[], choice: Choice) {
  const workers = [...new Set(records.map(({ tipoEmpleado }) => tipoEmpleado))];
  const worker = choice.tipoEmpleado ?? (workers.length === 1 ? workers[0] : undefined);
  const certificates = CERTIFICATES[worker ?? ''] ?? [];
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
    /** Undefined where the certificate is about no employer. */
    employers: certificate && worker !== INDEPENDIENTE ? employersOf(ofWorker) : undefined,
    employer: ofEmployer.at(-1),
    /** Undefined where the certificate is about months. */
    years: certificate === APORTES ? yearsOf(ofEmployer.length > 0 ? ofEmployer : ofWorker) : undefined,
  };
}

/** The first and the last day that the certificate is about, as YYYY-MM-DD. Undefined until they are chosen. */
export function periodOf({ certificate }: ReturnType<typeof formOf>, { year, from, to }: Choice) {
  if (certificate === APORTES) return year ? { start: `${year}-01-01`, end: `${year}-12-31` } : undefined;
  return certificate && from && to
    ? {
        start: dayjs(from).startOf('month').format('YYYY-MM-DD'),
        end: dayjs(to).endOf('month').format('YYYY-MM-DD'),
      }
    : undefined;
}
