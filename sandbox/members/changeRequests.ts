/*
 * Expands compact tuples into requests to change a person's data, listed from the oldest to the
 * newest. Codes and dates are computed at each call.
 */
import dayjs, { type Dayjs } from 'dayjs';

export interface ChangeRequest {
  code: number;
  /** The `codigo` of the person's record. */
  person: string;
  state: 'pending' | 'approved' | 'rejected';
  filed: Dayjs;
  changes: { field: string; before: string; after: string }[];
  files: string[];
}

/**
 * After the age and the state, each further element is one changed field, so one request can
 * change several.
 */
type Seed = [
  daysAgo: number,
  state: ChangeRequest['state'],
  ...changes: [field: string, before: string, after: string][],
];

const requestsOfCarolina: Seed[] = [
  [75, 'approved', ['TIPDOC', 'TI', 'CC'], ['NUMDOC', '99010204050', '1020304050']],
  [24, 'approved', ['PRIMNOMBRE', 'KAROLINA', 'CAROLINA']],
  [21, 'rejected', ['PRIMAPELLIDO', 'DIAZ', 'DIAS']],
  [17, 'approved', ['SEGAPELLIDO', 'LOPES', 'LOPEZ']],
  [12, 'rejected', ['FENACIMIENTO', '03/04/1982', '04/03/1982'], ['GENERO', 'F', 'M']],
  [8, 'approved', ['SEGNOMBRE', '', 'ISABEL']],
  [5, 'rejected', ['NUMDOC', '1020304050', '1020304005']],
  [1, 'pending', ['SEGNOMBRE', 'ISABEL', 'ISABELLA']],
];

/**
 * Codes follow the position, from 4704 for the first tuple to 4711 for the eighth, so inserting a
 * tuple shifts the codes after it. The person is "9" plus the document number, as `personRecord`
 * builds `codigo`.
 */
export const changeRequests = (): ChangeRequest[] =>
  requestsOfCarolina.map(([daysAgo, state, ...changes], index) => ({
    code: 4704 + index,
    person: '91020304050',
    state,
    filed: dayjs().subtract(daysAgo, 'day'),
    changes: changes.map(([field, before, after]) => ({ field, before, after })),
    files: [],
  }));
