import * as contracts from '@/services/contracts';
import type { ContractRecord, Persona } from '@/services/types';

import { obtenerPeriodosMora } from './arrears';

const ask = jest.spyOn(contracts, 'consultarContratosEPS');
const person = { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '123' } } as Persona;

const employer = (name: string, type: string, number: number | string, ...periods: string[]) => ({
  nombreEmpleador: name,
  TipoIdentificacionCotizanteO2doCotizante: type,
  numIdentificacionCotizanteO2doCotizante: number,
  conceptocotizacion: periods.map((periodoCartera) => ({ periodoCartera })),
});

const answer = (empleador: unknown) => ({ contratoPos: [{ estadoCartera: { empleador } }] });

test.each([
  [
    "only the member's own employers that owe something",
    answer([
      employer('A', 'CC', 123, '202412'),
      employer('B', '1', '123', '202411', '202412'),
      employer('paid', 'CC', '123'),
      employer('of a namesake', 'TI', '123', '202412'),
      employer('of another contributor', 'CC', '124', '202412'),
    ]),
    [{ nombreEmpleador: 'A', periodosMora: ['202412'] }, { nombreEmpleador: 'B', periodosMora: ['202411', '202412'] }],
  ],
  ['nothing where nobody is listed', answer(null), []],
  ['nothing for a contract without a state', { contratoPos: [{}] }, []],
  ['nothing for no contract', { contratoPos: [] }, []],
  ['nothing for an empty answer', {}, []],
])('%s', async (_case, body, found) => {
  ask.mockImplementation(async (_query, callback) => callback(body, false));
  const employers = await obtenerPeriodosMora({ numContrato: '40' } as ContractRecord, person);
  expect(employers).toHaveLength(found.length);
  expect(employers).toMatchObject(found);
});
