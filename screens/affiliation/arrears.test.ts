/*
 * Tests which employers count as the member's own arrears and when `othersOwe` is set. The
 * contracts query is replaced by a spy that answers with the body of each row, so the filtering
 * and the unwrapping of the answer run for real. Besides the main case, the rows cover answers
 * that lack one level of the structure after another.
 */
import * as contracts from '@/services/contracts';
import type { ContractRecord } from '@/services/types';

import { obtenerPeriodosMora } from './arrears';

const ask = jest.spyOn(contracts, 'consultarContratosEPS');
const self = { documentType: 'CC', documentNumber: 1020304050 };

/**
 * Without periods this builds an employer with an empty list of concepts, meaning that everything
 * is paid.
 */
const employer = (name: string, type: string, number: number | string, ...periods: string[]) => ({
  nombreEmpleador: name,
  TipoIdentificacionCotizanteO2doCotizante: type,
  numIdentificacionCotizanteO2doCotizante: number,
  conceptocotizacion: periods.map((periodoCartera) => ({ periodoCartera })),
});

const answer = (empleador: unknown) => ({ contratoPos: [{ estadoCartera: { empleador } }] });

// In the first row A and B are both own: the number matches as a number and as a string, and type
// '8' counts the same as 'CC'. The one with 'CE' has the same number but is another person, which
// makes `othersOwe` true. Rows that leave out the last value expect false.
test.each([
  [
    "lists only the member's own employers that owe contributions",
    answer([
      employer('A', 'CC', 1020304050, '202412'),
      employer('B', '8', '1020304050', '202411', '202412'),
      employer('paid', 'CC', '1020304050'),
      employer('of a namesake', 'CE', '1020304050', '202412'),
    ]),
    [{ nombreEmpleador: 'A', periodosMora: ['202412'] }, { nombreEmpleador: 'B', periodosMora: ['202411', '202412'] }],
    true,
  ],
  ['lists no employers if everything is paid', answer([employer('paid', 'CC', '1020304051')]), []],
  ['lists no employers if the contract has none', answer(null), []],
  ['lists no employers for a contract without a state', { contratoPos: [{}] }, []],
  ['lists no employers without a contract', { contratoPos: [] }, []],
  ['lists no employers for an empty response', {}, []],
])('%s', async (_case, body, found, othersOwe = false) => {
  ask.mockImplementation(async (_query, callback) => callback(body, false));
  const owed = await obtenerPeriodosMora({ numContrato: '40' } as ContractRecord, self);
  expect(owed.employers).toHaveLength(found.length);
  // Additional fields of an employer are ignored here, so the rows name only the ones that matter.
  expect(owed).toMatchObject({ employers: found, othersOwe });
});
