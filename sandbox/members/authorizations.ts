/*
 * Builds the authorizations that a person starts out with from short seeds grouped by relationship
 * code. `authorizations` picks the seeds by `parentesco` and hands them one by one to
 * `addAuthorization`, which fills in the defaults, appends the result to the list and returns it.
 * The number is taken from the length of the list, so the same list has to be passed on from call
 * to call. Filing dates count back from the moment of the call.
 */
import dayjs, { type Dayjs } from 'dayjs';

import type { Person } from './person';

/** An authorization request in a neutral format. Each service converts it to its own. */
export interface Authorization {
  number: string;
  /** "P" for services, "M" for medicines, "R" for services that nobody has reviewed yet. */
  type: 'P' | 'M' | 'R';
  /** Empty for type "R". */
  state: string;
  services: string[];
  filed: Dayjs;
  validUntil: Dayjs;
  /** Undefined if the authorization can never be renewed. */
  renewal?: 'possible' | 'done' | 'too late';
  remarks: string;
}

type Seed = Partial<Authorization> & Pick<Authorization, 'state' | 'services'> & { daysAgo: number };

/**
 * Newest first within a code. A person whose code has no entry here, such as "CO", gets an empty
 * list.
 */
const requests: Record<string, Seed[]> = {
  T: [
    { daysAgo: 0, type: 'R', state: '', services: ['CONSULTA DE DERMATOLOGIA'] },
    { daysAgo: 1, state: 'RADICADO', services: ['ECOGRAFIA DE ABDOMEN TOTAL'] },
    { daysAgo: 4, state: 'PENDIENTE', services: ['RESONANCIA MAGNETICA DE RODILLA'] },
    {
      daysAgo: 12,
      state: 'IMPRESA APROBADA',
      services: ['CONSULTA DE ORTOPEDIA', 'RADIOGRAFIA DE RODILLA'],
      renewal: 'possible',
      remarks: 'PRESENTARSE CON LA ORDEN MEDICA ORIGINAL',
    },
    { daysAgo: 20, type: 'M', state: 'COBRADA', services: ['LOSARTAN 50 MG TABLETA'], renewal: 'possible' },
    { daysAgo: 45, state: 'COBRADA', services: ['TERAPIA FISICA INTEGRAL'], renewal: 'possible' },
    { daysAgo: 70, state: 'IMPRESA NEGADA', services: ['LENTES DE CONTACTO'] },
    { daysAgo: 95, state: 'COBRADA', services: ['MAMOGRAFIA BILATERAL'], renewal: 'done' },
    { daysAgo: 140, state: 'COBRADA', services: ['CONSULTA DE NUTRICION'], renewal: 'too late' },
    { daysAgo: 200, state: 'NO REQUIERE AUTORIZACION', services: ['CONSULTA DE MEDICINA GENERAL'] },
  ],
  HI: [{ daysAgo: 15, state: 'IMPRESA APROBADA', services: ['CONSULTA DE OPTOMETRIA'], renewal: 'possible' }],
};

export function addAuthorization(list: Authorization[], person: Person, { daysAgo, ...seed }: Seed): Authorization {
  const filed = dayjs().subtract(daysAgo, 'day');
  // The number joins "82", the last three digits of the document and the next position in the
  // list: "1020304050" with an empty list gives "82050001". The seed is spread last so that its
  // own `type` or `remarks` replaces the default.
  const authorization: Authorization = {
    number: `82${person.numIdentificacion.slice(-3)}${String(list.length + 1).padStart(3, '0')}`,
    type: 'P',
    filed,
    validUntil: filed.add(3, 'month'),
    remarks: '',
    ...seed,
  };
  list.push(authorization);
  return authorization;
}

export function authorizations(person: Person): Authorization[] {
  const list: Authorization[] = [];
  // Without `records`, `slice` keeps all seeds; with 3, it keeps the three newest.
  requests[person.parentesco]?.slice(0, person.records).forEach((seed) => addAuthorization(list, person, seed));
  return list;
}
