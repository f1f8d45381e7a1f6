/*
 * Checks how the regime found at sign-in is shared with later readers, and when a contract query
 * counts as failed. Only `callService` is replaced, so the real code interprets each response. The
 * pending query is kept at module level, which is why each test of the regime starts with its own
 * sign-in.
 */
import { callService, type ServiceResult } from '@/core/requests';

import { toPromise } from './answer';
import { consultarContratosEPS, getTipoRegimen, tipoRegimen } from './contracts';

jest.mock('@/core/requests', () => ({ ...jest.requireActual('@/core/requests'), callService: jest.fn() }));

const regime = (...codes: string[]) => ({
  status: 200,
  dataBody: { beneficiario: codes.map((tipoRegimen) => ({ datosCotizanteBeneficiario: { tipoRegimen } })) },
});

test('tipoRegimen waits for the query of the last sign-in, and ignores earlier ones', async () => {
  // Holds one resolver per request, in the order of the calls, so the test can answer the second
  // before the first.
  const answers: ((result: ServiceResult) => void)[] = [];
  jest.mocked(callService).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const before = getTipoRegimen('CC', '1');
  void getTipoRegimen('CC', '2');
  const known = tipoRegimen();
  answers[1]!(regime('C'));
  expect(await known).toBe('Contributivo');
  // The late 'S' belongs to a query that is no longer the current one, so it must not overwrite
  // 'Contributivo'.
  answers[0]!(regime('S'));
  await before;
  expect(await tipoRegimen()).toBe('Contributivo');

  // An answer without records gives null, which is a result and not a failure. No fourth request
  // may follow, and the regime stored before is removed.
  void getTipoRegimen('CC', '3');
  answers[2]!(regime());
  expect(await tipoRegimen()).toBeNull();
  expect(answers).toHaveLength(3);

  // A contributor must have a record, so the insurer is asked again.
  jest.mocked(callService).mockResolvedValue(regime('C'));
  expect(await tipoRegimen(true)).toBe('Contributivo');
});

test.each([
  [['S'], 'Subsidiado'],
  [['S', 'C'], 'Contributivo'],
  [[], null],
])('tipoRegimen asks the insurer again if the query of the sign-in failed: records with %j mean %p', async (codes, expected) => {
  // Without a status the query fails, so the sign-in leaves no regime and `tipoRegimen` has to ask
  // again.
  jest.mocked(callService).mockResolvedValueOnce({ dataBody: {} });
  await getTipoRegimen('CC', '3');
  jest.mocked(callService).mockResolvedValueOnce(regime(...codes));
  expect(await tipoRegimen()).toBe(expected);

  jest.mocked(callService).mockResolvedValueOnce({ dataBody: {} });
  // The result of the repeated query isn't kept, so this call asks once more, and now the failure
  // reaches the caller.
  await expect(tipoRegimen()).rejects.toThrow();
});

test('a family query with status 200 and an error code counts as failed, not as free of arrears', async () => {
  const ask = (dataBody: unknown) => {
    jest.mocked(callService).mockResolvedValue({ status: 200, dataBody });
    return toPromise((callback) => consultarContratosEPS({}, callback, true));
  };
  // The list is empty, yet the code 'OK' makes it a valid answer.
  const none = { contratoPos: [], errorDetalle: { errorCode: 'OK' } };
  expect(await ask(none)).toEqual([none, false]);
  expect(await ask({ errorDetalle: { errorCode: 'ERR' } })).toEqual([null, true]);
});
