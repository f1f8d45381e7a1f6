/*
 * Checks which requests recentChanges returns, how it reads an empty answer and how often it
 * retries. Both services are spied on: answerList sets the list, and the details contain one
 * change except for request 8, which has none.
 */
import * as service from '@/services/basicDataChanges';

import { recentChanges } from './recentChanges';

const list = jest.spyOn(service, 'historicoUsuario');
const details = jest.spyOn(service, 'historicoDetallesUsuario');

const answerList = (body: unknown) => list.mockImplementation(async (_query, callback) => callback(body, false));
const change = { nombreCampo: 'GENERO', valorAnterior: 'M', valorNuevo: 'F' };

beforeEach(() => {
  // Also drops implementations and queued answers, so the details need their default again for
  // each test.
  jest.resetAllMocks();
  // Months count from 0, so this is noon on 31 March.
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 12) });
  details.mockImplementation(async ({ codnovedad }, callback) =>
    callback({ ListaCambios: codnovedad === 8 ? [] : [change] }, false));
});

// One month before 31 March would be 31 February, which rolls over to 3 March at noon. Request 7
// lies exactly on that limit and stays, 9 is a second too early, and 11 has no readable date.
test('the requests of the last month are returned, the latest first', async () => {
  const days = { 7: '2026-03-03T12:00:00', 8: '2026-03-20T12:00:00', 9: '2026-03-03T11:59:59', 10: '2026-03-31', 11: 'x' };
  answerList({ listaNovedades: Object.entries(days).map(([code, fechaNovedad]) => ({ codNovedad: Number(code), fechaNovedad })) });
  expect((await recentChanges('1')).map(({ codNovedad }) => codNovedad)).toEqual([10, 7]);
  // Requests 7, 8 and 10 pass the date filter; 8 drops out only after its details are loaded.
  expect(details).toHaveBeenCalledTimes(3);
});

// The code may be a number or a text. With an empty list 0 and 1 are accepted, without a list only
// 1.
test.each([
  [{ codigoEjecucion: 1 }, true],
  [{ listaNovedades: [], codigoEjecucion: '0' }, true],
  [{ listaNovedades: [], codigoEjecucion: '1' }, true],
  [{ listaNovedades: [], codigoEjecucion: '2' }, false],
  [{ codigoEjecucion: '0' }, false],
])('the response %j means an empty history: %s', async (body, isNone) => {
  answerList(body);
  const changes = recentChanges('1');
  await (isNone ? expect(changes).resolves.toEqual([]) : expect(changes).rejects.toThrow());
});

test.each([
  [2, 1],
  [3, 'ServiceFailure'],
])('the details of a request are loaded in up to three attempts (failures: %i, number of changes or error: %s)', async (failures, outcome) => {
  answerList({ listaNovedades: [{ codNovedad: 7, fechaNovedad: '2026-03-20' }] });
  // Queued failures are used up before the default answer: after two, the third attempt succeeds;
  // three use up all attempts.
  for (let failure = 1; failure <= failures; failure++) {
    details.mockImplementationOnce(async (_query, callback) => callback(null, true));
  }
  expect(await recentChanges('1').then(({ length }) => length, ({ name }) => name)).toBe(outcome);
});
