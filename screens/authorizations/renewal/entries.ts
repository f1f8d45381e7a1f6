/*
 * Turns renewable authorization records into list entries, most recent application first. Records
 * without a procedure are dropped; each other record becomes one entry, and its procedures become
 * services only if it is suitable for renewal. Most fields may be missing, which leaves empty
 * texts or undefined values instead of failing.
 */
import dayjs, { type Dayjs } from 'dayjs';

import type { RenewalServiceDetail } from '@/app/routes';
import { isTrue } from '@/services/answer';
import type { RenewableAuthorizationRecord } from '@/services/authorizations';
import { datosFecha, labelEstadoAutoriza } from '@/services/labels';

export interface RenewalEntry {
  numeroSolicitud: string;
  /** Only for sorting and filtering. */
  fechaSolicitud?: Dayjs;
  fechaInicio: string;
  fechaFin: string;
  plan: string;
  /**
   * Empty if the record is not suitable for renewal.
   */
  servicios: RenewalServiceDetail[];
}

const dayText = (moment?: string) => datosFecha(moment)[0];

/**
 * Gives one service for each procedure. Description, status and bilateralidad come from the
 * procedure; providers, end date, notes and renewal status belong to the record and are repeated
 * in each service.
 */
function servicesOf({ procedure = [], note = [], ...record }: RenewableAuthorizationRecord): RenewalServiceDetail[] {
  const performing = record.performer?.practitioner;
  const contact = [performing?.providerAddress?.text?.toLowerCase(), performing?.telecom?.[0]];
  // Only printed notes are shown: UNO, DOS (not printed) and TRES give UNO and TRES on separate
  // lines.
  const notes = note.filter(({ printed }) => isTrue(printed));
  return procedure.map(({ identifier, status, interventionType }) => ({
    descripcionServicio: identifier?.[1]?.value,
    estado: status?.description && labelEstadoAutoriza(status.description),
    fechaVigencia: dayText(record.occurrence?.end),
    prestadores: {
      prestadorOrdena: record.serviceRequest?.requester?.practitioner?.name?.toLowerCase(),
      prestadorPractica: performing?.name?.toLowerCase(),
      prestadorPracticaContacto: contact.filter(Boolean).join('\n'),
    },
    observacion: notes.map(({ text }) => text).join('\n'),
    estadoRenovacion: isTrue(record.isRenewed) ? 'RENOVADA' : 'RENOVABLE',
    bilateralidad: interventionType?.value,
  }));
}

/**
 * The application date is cut to its first ten characters, so that 2024-03-05T00:00:00Z stays 5
 * March; converted to local time, it would be 4 March anywhere west of Greenwich.
 */
function entryOf(record: RenewableAuthorizationRecord): RenewalEntry {
  // The code comes first and the name second: 1 and PLAN give "(1) PLAN". If one is missing the
  // other stands alone, without a stray space.
  const [code, name] = record.insurance?.coverage?.insurancePlan?.identifier ?? [];
  return {
    numeroSolicitud: String(record.identifier?.[0]?.value ?? ''),
    fechaSolicitud: record.applicationDate ? dayjs(record.applicationDate.slice(0, 10)) : undefined,
    fechaInicio: dayText(record.occurrence?.start),
    fechaFin: dayText(record.occurrence?.end),
    plan: [code?.value && `(${code.value})`, name?.value].filter(Boolean).join(' '),
    servicios: isTrue(record.isSuitableRenewal) ? servicesOf(record) : [],
  };
}

/**
 * An undated entry counts as 1 January 1970 and so sorts after more recent ones.
 */
const time = ({ fechaSolicitud }: RenewalEntry) => fechaSolicitud?.valueOf() ?? 0;

export const entriesOf = (records: RenewableAuthorizationRecord[]): RenewalEntry[] =>
  records
    .filter(({ procedure }) => procedure?.length)
    .map(entryOf)
    .sort((one, other) => time(other) - time(one));
