/*
 * Checks both sort functions with small tables of cases. Each provider case has two rows named A,
 * so that the second sort key has to decide between them. For the specialties, the dynamic list is
 * mocked and the insurer's order comes from the case.
 */
import type { ProviderRecord } from '@/services/directory';
import * as dynamicLists from '@/services/dynamicLists';

import { ordenarPrestadores, orderSpecialties } from './order';

const provider = (nombrePrestador: string, more: Partial<ProviderRecord> = {}): ProviderRecord => ({
  idPrestador: '1',
  nombrePrestador,
  ...more,
});

// A row holds the name, `oportunidad` and `centroMedicoPropio`, and the expected strings join the
// first two. In the second case A4 comes before A2 because of its 'S', although its appointment is
// later.
test.each([
  [
    'by the earliest appointment if that is measured',
    [['B', '1', 'S'], ['A', '9', 'S'], ['A', '2', 'N']],
    { medicionOportunidad: 'SI' },
    ['A2', 'A9', 'B1'],
  ],
  [
    "with the insurer's own centres first (lower-case names come last)",
    [['b', '1', 'S'], ['A', '2', 'N'], ['Z', '3', 'N'], ['A', '4', 'S']],
    {},
    ['A4', 'A2', 'Z3', 'b1'],
  ],
] as const)('providers are sorted by name, then %s', (_case, rows, measured, expected) => {
  const providers = rows.map(([name, oportunidad, centroMedicoPropio]) =>
    provider(name, { oportunidad, centroMedicoPropio, ...measured }),
  );
  expect(ordenarPrestadores(providers).map((found) => found.nombrePrestador + found.oportunidad)).toEqual(expected);
});

describe('the specialties of a service', () => {
  const service = { nombre: 'CONSULTA', cod: '1' };
  // The index is the code: b is 0, A is 1, Á is 2 and z is 3. Sorted by name, Á comes after z,
  // because its character code is higher even in lower case.
  const specialties = ['b', 'A', 'Á', 'z'].map((nombre, index) => ({ nombre, cod: String(index) }));
  const premium = { idProduct: '31', idPlan: '8', numContrato: '1', idRol: '2' };
  const rank = (IdEspecialidad: string, IdOrden: string, IdServicio = '1') => ({ IdServicio, IdEspecialidad, IdOrden });
  const ask = jest.spyOn(dynamicLists, 'getDynamicListData');

  // In the last case A replaces z at position 1, and Á is left out because 'x' becomes NaN, which
  // fails the check for positions from 1 up.
  test.each([
    ['by name in other plans', { ...premium, idPlan: '5' }, [rank('0', '1')], 'AbzÁ'],
    ['by name if the insurer has no order for the service', premium, [rank('0', '1', '2')], 'AbzÁ'],
    ["in the insurer's order, without specialties that are missing from it", premium, [rank('3', '2'), rank('0', '1'), rank('9', '3')], 'bz'],
    ['with only the later of two that have the same position', premium, [rank('3', '1'), rank('1', '1'), rank('2', 'x')], 'A'],
  ])('are listed %s', async (_case, contract, ranks, expected) => {
    ask.mockImplementation(async (_name, callback) => callback({ TipoOdenamientoPremium: ranks }, false));
    const ordered = await orderSpecialties(specialties, service, contract);
    expect(ordered.map(({ nombre }) => nombre).join('')).toBe(expected);
  });
});
