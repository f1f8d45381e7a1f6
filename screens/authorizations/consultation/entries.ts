import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { listOf } from '@/services/answer';
import type { AuthorizationRequestRecord, AuthorizedServiceRecord } from '@/services/authorizations';

dayjs.extend(customParseFormat);

/** A request as its card shows it. */
export interface ConsultationEntry {
  numeroSolicitud: string;
  /** Nothing for one that nobody has looked at yet. */
  fechaSolicitud?: Dayjs;
  /** While there is no answer to the request. */
  estadoSolicitud?: 'RADICADO' | 'RADICADA';
  /** What was answered for each service. */
  servicios: AuthorizedServiceRecord[];
  plan?: string;
}

function dayOf(text: string): Dayjs | undefined {
  const day = dayjs(text, 'D/M/YYYY');
  return day.isValid() ? day : undefined;
}

/** Nothing for a request that does not say how it stands. */
function entryOf(request: AuthorizationRequestRecord): ConsultationEntry | undefined {
  const { numeroAutorizacion, tipoAutorizacion, plan, detalleSolicitud } = request;
  const general = { numeroSolicitud: String(numeroAutorizacion), plan, servicios: [] };
  const services = listOf(detalleSolicitud);
  const { estado, fechaAprobacion } = services[0] ?? {};
  if (services.length > 0 && !estado && tipoAutorizacion === 'R') return { ...general, estadoSolicitud: 'RADICADA' };
  if (!estado || !fechaAprobacion) return undefined;
  const dated = { ...general, fechaSolicitud: dayOf(fechaAprobacion) };
  return estado === 'RADICADO' ? { ...dated, estadoSolicitud: 'RADICADO' } : { ...dated, servicios: services };
}

const time = ({ fechaSolicitud }: ConsultationEntry) => fechaSolicitud?.valueOf() ?? Infinity;

/** The newest first, and before them what has just been filed. */
export const entriesOf = (requests: AuthorizationRequestRecord[]): ConsultationEntry[] =>
  requests
    .map(entryOf)
    .filter((entry) => entry !== undefined)
    .sort((one, other) => (time(one) === time(other) ? 0 : time(other) - time(one)));
