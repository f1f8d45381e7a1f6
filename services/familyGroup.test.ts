/*
 * Checks how family members are listed and how a member's EPS contract is judged, with
 * `callService` as the one replaced function. `answers` prepares a response, the code under test
 * filters or interprets it, and the expectations compare every call of the callback: first the
 * value, then the error flag. Comparing the whole list of calls also proves that the callback ran
 * exactly once.
 */
import { callService } from '@/core/requests';

import { obtenerBeneficiarios, validarBeneficiarioHabilitadoParaEPS } from './familyGroup';

// The other exports stay real, because the code under test builds its URLs with `getFullParams`.
jest.mock('@/core/requests', () => ({ ...jest.requireActual('@/core/requests'), callService: jest.fn() }));

/**
 * The reset also forgets earlier calls, so the last test can state that no request was sent.
 */
const answers = (dataBody: unknown, status = 200) =>
  jest.mocked(callService).mockReset().mockResolvedValue({ status, dataBody });

const contract = { codcia: '30', codplan: '1', contusr: '123', famusr: '4' };

test('members in the states "EXCLUIDO" and "NO HABILITADO" are left out, and everything else stays as it is', async () => {
  const members = ['ACTIVO', 'EXCLUIDO', 'NO HABILITADO', 'RETIRADO'].map((desEstado) => ({ desEstado }));
  const answer = (datosContrato: unknown[]) => ({
    consultarPorContratoFamilia: { codigo: '1', return: { total: 2, datosContrato } },
  });
  // The second group has no `datosUsuario`. It comes back with an empty list, so readers of the
  // groups can rely on an array.
  answers(answer([{ numero: '123', datosUsuario: members }, { numero: '124' }]));
  const callback = jest.fn();
  await obtenerBeneficiarios(contract, callback);
  const shown = [members[0], members[3]];
  const groups = [{ numero: '123', datosUsuario: shown }, { numero: '124', datosUsuario: [] }];
  expect(callback.mock.calls).toEqual([[answer(groups), false]]);
});

test.each([
  ['without groups', 200, { consultarPorContratoFamilia: {} }, [[], false]],
  ['with another status', 500, { error: 'x' }, [{ status: 500, dataBody: { error: 'x' } }, true]],
])('calls back with an empty list or an error after a response %s', async (_, status, body, handedOver) => {
  answers(body, status);
  const callback = jest.fn();
  await obtenerBeneficiarios(contract, callback);
  expect(callback.mock.calls).toEqual([handedOver]);
});

const state = (codEstado: number | string, codCausal: string) => ({
  estadoPrestacionServicio: [{ codEstado, codCausal }],
});
const none = { codEstado: '', codCausal: '' };

// One contract in force is enough, even after a suspended one. Otherwise arrears take precedence
// over the order of the records: with the causes 28 and 18, the second state is reported. Without
// arrears, it is the first state.
test.each([
  ['a contract in force', [state('10', '18'), state(0, '0')], [null, false]],
  ['arrears', [state('10', '28'), state(10, '18')], [{ codEstado: 10, codCausal: '18' }, true]],
  ['a suspension for another reason', [state('10', '28'), state('10', '1')], [{ codEstado: '10', codCausal: '28' }, true]],
  ['an empty state', [state('', '')], [none, true]],
  ['no record', [], [none, true]],
  ['no list of records', undefined, [none, true]],
])('checks whether a member has a contract in force: a response with %s', async (_, beneficiario, told) => {
  answers({ beneficiario });
  const callback = jest.fn();
  await validarBeneficiarioHabilitadoParaEPS({ tipDoc: '15', numDoc: '5102030' }, callback);
  // `toEqual` ignores properties that are undefined, such as the `numContrato` that these records
  // lack.
  expect(callback.mock.calls).toEqual([told]);
  const url = expect.stringContaining('/tipoidentificacioncotizanteobeneficiario/PT/');
  expect(callService).toHaveBeenCalledWith(expect.objectContaining({ url }));
});

test('the insurer is not asked about an unknown document type', async () => {
  // This response would count as a contract in force, so the expected error can come only from the
  // check of the document type.
  answers({ beneficiario: [state('0', '0')] });
  const callback = jest.fn();
  await validarBeneficiarioHabilitadoParaEPS({ tipDoc: '99', numDoc: '1020304050' }, callback);
  expect(callback.mock.calls).toEqual([[none, true]]);
  expect(callService).not.toHaveBeenCalled();
});
