import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import type { AuthorizationRequestRecord, AuthorizedServiceRecord } from '@/services/authorizations';
import { labelEstadoAutoriza } from '@/services/labels';

dayjs.extend(customParseFormat);

/** A request as its card shows it. */
export interface ConsultationEntry {
  /** Empty where there is none. */
  numeroSolicitud: string;
  /** Nothing while none of its services has one. */
  fechaSolicitud?: Dayjs;
  /** While there is no answer to any of it. */
  estadoSolicitud?: 'RADICADO' | 'RADICADA';
  /** What was answered for each service. */
  servicios: AuthorizedServiceRecord[];
  plan?: string;
}

function dayOf(text = ''): Dayjs | undefined {
  const day = dayjs(text, 'D/M/YYYY');
  return day.isValid() ? day : undefined;
}

const FILED = 'RADICADO';

/** Nothing for a request that does not say how it stands. */
function entryOf(request: AuthorizationRequestRecord): ConsultationEntry | undefined {
  const { numeroAutorizacion, tipoAutorizacion, plan, detalleSolicitud: services = [] } = request;
  const states = services.flatMap(({ estado }) => estado || []);
  const isUnread = states.length === 0 && services.length > 0 && tipoAutorizacion === 'R';
  if (states.length === 0 && !isUnread) return undefined;

  const general = {
    numeroSolicitud: String(numeroAutorizacion ?? ''),
    plan,
    fechaSolicitud: services.map(({ fechaAprobacion }) => dayOf(fechaAprobacion)).find(Boolean),
    servicios: [],
  };
  if (isUnread) return { ...general, estadoSolicitud: 'RADICADA' };
  if (states.every((state) => state === FILED)) return { ...general, estadoSolicitud: FILED };
  return { ...general, servicios: services };
}

const UNDECIDED = /^(Radicada|En trámite|Pendiente por asignar)/;

const isUndecided = ({ estadoSolicitud, servicios }: ConsultationEntry) =>
  estadoSolicitud !== undefined || servicios.some(({ estado }) => UNDECIDED.test(labelEstadoAutoriza(estado ?? '')));

const time = (entry: ConsultationEntry) =>
  entry.fechaSolicitud?.valueOf() ?? (isUndecided(entry) ? Infinity : -Infinity);

/** The newest first. What has no date stands before them while it is looked at, and after them once that is over. */
export const entriesOf = (requests: AuthorizationRequestRecord[]): ConsultationEntry[] =>
  requests
    .map(entryOf)
    .filter((entry) => entry !== undefined)
    .sort((one, other) => (time(one) === time(other) ? 0 : time(other) - time(one)));
