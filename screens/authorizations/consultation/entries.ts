/*
 * Turns authorization requests into the entries of the consultation list, newest first. The states
 * of its services decide whether a request is dropped, shown with a status of its own, or shown
 * with its services; an entry never has both a status and services. The sort then uses the
 * approval day, or the undecided check where there is none.
 */
import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import type { AuthorizationRequestRecord, AuthorizedServiceRecord } from '@/services/authorizations';
import { labelEstadoAutoriza } from '@/services/labels';

// Without this plugin dayjs ignores the format below, and 5/3/2024 would be read month first.
dayjs.extend(customParseFormat);

export interface ConsultationEntry {
  numeroSolicitud: string;
  fechaSolicitud?: Dayjs;
  /** Undefined once the insurer has responded. */
  estadoSolicitud?: 'RADICADO' | 'RADICADA';
  /** Empty until the insurer has responded. */
  servicios: AuthorizedServiceRecord[];
  plan?: string;
}

/**
 * Accepts days with or without leading zeros. An empty text gives an invalid day, which becomes
 * undefined so that the sort can tell it apart from a date.
 */
function dayOf(text = ''): Dayjs | undefined {
  const day = dayjs(text, 'D/M/YYYY');
  return day.isValid() ? day : undefined;
}

const FILED = 'RADICADO';

/** Skips requests without a status, except those of type "R", which the insurer has not processed yet. */
function entryOf(request: AuthorizationRequestRecord): ConsultationEntry | undefined {
  const { numeroAutorizacion, tipoAutorizacion, plan, detalleSolicitud: services = [] } = request;
  // An empty or missing estado becomes an empty array, which flatMap drops.
  const states = services.flatMap(({ estado }) => estado || []);
  const isUnread = states.length === 0 && services.length > 0 && tipoAutorizacion === 'R';
  if (states.length === 0 && !isUnread) return undefined;

  // The date comes from the first service with a readable one: for '' followed by 07/03/2024 it is
  // 7 March.
  const general = {
    numeroSolicitud: String(numeroAutorizacion ?? ''),
    plan,
    fechaSolicitud: services.map(({ fechaAprobacion }) => dayOf(fechaAprobacion)).find(Boolean),
    servicios: [],
  };
  if (isUnread) return { ...general, estadoSolicitud: 'RADICADA' };
  // There is at least one state here, so every() cannot succeed on an empty list. One state other
  // than RADICADO is enough to show the services instead.
  if (states.every((state) => state === FILED)) return { ...general, estadoSolicitud: FILED };
  return { ...general, servicios: services };
}

const UNDECIDED = /^(Radicada|En trámite|Pendiente por asignar)/;

const isUndecided = ({ estadoSolicitud, servicios }: ConsultationEntry) =>
  estadoSolicitud !== undefined || servicios.some(({ estado }) => UNDECIDED.test(labelEstadoAutoriza(estado ?? '')));

/**
 * Two undated entries can both yield Infinity, and subtracting those gives NaN; that is why the
 * sort compares for equality first.
 */
const time = (entry: ConsultationEntry) =>
  entry.fechaSolicitud?.valueOf() ?? (isUndecided(entry) ? Infinity : -Infinity);

/** Requests without a date come first while they are undecided, and last afterwards. */
export const entriesOf = (requests: AuthorizationRequestRecord[]): ConsultationEntry[] =>
  requests
    .map(entryOf)
    .filter((entry) => entry !== undefined)
    .sort((one, other) => (time(one) === time(other) ? 0 : time(other) - time(one)));
