/*
 * Loads the last month's requests to change basic data, each with its changes. The list is
 * filtered by date and sorted first, so that details are fetched only for recent requests. Loading
 * the details is retried, loading the list is not, and a lasting failure of either rejects the
 * whole call.
 */
import { dataOrThrow } from '@/services/answer';
import {
  type ChangeRequestRecord,
  type FieldChange,
  historicoDetallesUsuario,
  historicoUsuario,
} from '@/services/basicDataChanges';
import { editarFecha } from '@/services/dates';

export interface Novelty extends ChangeRequestRecord {
  ListaCambios: FieldChange[];
}

const BASIC_DATA = 5;
const MAX_ATTEMPTS = 3;

/** Throws if the response neither contains requests nor says that there are none. */
async function requestsFor(perscodigo?: string): Promise<ChangeRequestRecord[]> {
  const query = { codtiponovedad: BASIC_DATA, perscodigo };
  const { listaNovedades, codigoEjecucion } = await dataOrThrow((callback) => historicoUsuario(query, callback));
  const requests: ChangeRequestRecord[] = listaNovedades ?? [];
  // An empty list is confirmed by 0 or 1, but a missing list only by 1; a missing list with code 0
  // throws.
  const codesForNone = listaNovedades ? ['0', '1'] : ['1'];
  if (requests.length === 0 && !codesForNone.includes(String(codigoEjecucion))) {
    throw new Error('The history is unreadable.');
  }
  return requests;
}

/**
 * Attempts count from 1 and follow each other without a pause. The third failure is passed on to
 * the caller.
 */
async function changesOf(codnovedad: ChangeRequestRecord['codNovedad'], attempt = 1): Promise<FieldChange[]> {
  try {
    const { ListaCambios } = await dataOrThrow((callback) => historicoDetallesUsuario({ codnovedad }, callback));
    return ListaCambios ?? [];
  } catch (failure) {
    if (attempt === MAX_ATTEMPTS) throw failure;
    return changesOf(codnovedad, attempt + 1);
  }
}

export async function recentChanges(perscodigo?: string): Promise<Novelty[]> {
  const requests = await requestsFor(perscodigo);
  const start = editarFecha(new Date(), -1, 'm').getTime();
  // A missing or unreadable date parses to NaN, which fails the comparison and drops the request.
  // Codes are compared as numbers, so 10 comes before 9.
  const recent = requests
    .filter(({ fechaNovedad }) => Date.parse(fechaNovedad ?? '') >= start)
    .sort((one, other) => Number(other.codNovedad) - Number(one.codNovedad));

  const novelties: Novelty[] = [];
  // Load the details one after the other, because the service is not made for parallel requests.
  for (const request of recent) novelties.push({ ...request, ListaCambios: await changesOf(request.codNovedad) });
  // Requests without changes would give empty cards.
  return novelties.filter(({ ListaCambios }) => ListaCambios.length > 0);
}
