/*
 * Runs the request pipeline against a fake network and checks what is sent and what callers get
 * back. The cases go from addresses and payloads through responses and time limits to the service
 * ticket and the error report. The fake network also receives ticket requests and error reports,
 * so some tests filter the reports out before counting. Storage is emptied before each test,
 * because a stored sign-in would add a ticket request.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { AMBIENTES, configuracionAmbiente, settings } from '../environment';
import { generateJWE } from '../relay/generateJWE';
import { setRouteStackGetter } from './errorReport';
import { fakeNetwork } from './network.fixture';
import { encodePathSegment, getFullParams, getTokenST, NoResponseError, processResponse, service_method, withQuery } from '.';

jest.mock('@/platform/network', () => ({
  networkState: async () => ({ type: 'wifi', details: { ipAddress: '10.0.0.7' } }),
}));

const host = 'https://host.example/';
const isReport = ({ url }: { url: string }) => url === `${settings.ERRORS_URL}/receiveErrors`;

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Only GET addresses are encoded here. A "%" that starts no valid escape becomes "%25", while the
// "%2F" made by `encodePathSegment` isn't encoded twice. `withQuery` does encode a "%2F" in a
// value, giving "%252F". A segment of ".." or null becomes "null", and `getFullParams` keeps an
// empty value but writes "null" for a missing one.
test.each([
  ['GET', 'Peña Díaz/50%/a@b.co', 'Pe%C3%B1a%20D%C3%ADaz/50%25/a@b.co'],
  ['POST', 'Peña Díaz/50%', 'Peña Díaz/50%'],
  ['GET', `a b/${encodePathSegment('50% 1/2 ñ?#')}`, 'a%20b/50%25%201%2F2%20%C3%B1%3F%23'],
  ['GET', `a/${encodePathSegment('..')}/${encodePathSegment(null)}/x`, 'a/null/null/x'],
  ['GET', withQuery('a?b=1', { c: 'x&d=2', e: '%2F' }), 'a?b=1&c=x%26d%3D2&e=%252F'],
  ['GET', getFullParams(['tipo', 'numero', 'resto'], { tipo: 'CC', numero: '' }), 'tipo/CC/numero//resto/null/'],
])('a %s request to %s is sent to %s', async (method, path, expected) => {
  const sent = fakeNetwork(() => ({}));
  await service_method(host + path, method, {});
  expect(sent[0]?.url).toBe(host + expected);
});

// A POST without a body still sends "{}", and a GET drops its body. The raw form text becomes an
// object: the value keeps its second "=", escapes are decoded, and the white space before `e` is
// removed.
test.each([
  ['POST', {}, undefined, false, '{}'],
  ['POST', {}, { a: 1 }, false, '{"a":1}'],
  ['GET', {}, { a: 1 }, false, undefined],
  ['POST', { 'Content-Type': 'application/x-www-form-urlencoded' }, 'a=b%20c=d&\n e=', true, { a: 'b c=d', e: '' }],
])('a %s request with the headers %p, the body %p and raw %p sends the payload %p', async (method, headers, body, raw, payload) => {
  const sent = fakeNetwork(() => ({}));
  await service_method(host, method, headers as Record<string, string>, body, '1000', raw);
  expect(sent[0]).toMatchObject({ relayed: true, method, headers });
  expect(sent[0]?.payload).toEqual(payload);
});

// An unreadable body with status 200 counts as no response, so the result has no `status`. With an
// error status, the status is kept and an unreadable body becomes empty. For 401 and 403 even a
// readable body is dropped.
test.each([
  [{ body: { a: 1 } }, { status: 200, dataBody: { a: 1 } }],
  [{ body: '' }, { status: 200, dataBody: {} }],
  [{ body: '<html>' }, { dataBody: {}, error: expect.any(NoResponseError) }],
  [{ body: '{"a": [' }, { dataBody: {}, error: expect.any(NoResponseError) }],
  [{ status: 500, body: { a: 1 } }, { status: 500, dataBody: { a: 1 } }],
  [{ status: 502, body: '<html>' }, { status: 502, dataBody: {} }],
  [{ status: 401, body: { a: 1 } }, { status: 401, dataBody: {} }],
  [{ status: 403, body: { a: 1 } }, { status: 403, dataBody: {} }],
])('the response %p becomes %p, with or without the relay', async (answer, result) => {
  const sent = fakeNetwork(() => answer);
  for (const relay of [true, false]) {
    expect(await service_method(host, 'GET', {}, undefined, '1000', false, relay)).toEqual(result);
  }
  // Failed requests also produce reports, which have to be left out to see one relayed and one
  // direct request.
  expect(sent.filter((request) => !isReport(request)).map(({ relayed }) => relayed)).toEqual([true, false]);
});

test('a byte order mark, which phones leave in the text, does not break a response', async () => {
  // `text` is replaced because a standard `Response` removes the byte order mark itself, and the
  // test would then prove nothing.
  const response = Object.assign(new Response(), { text: async () => '\ufeff{"a":1}' });
  expect(await processResponse(response)).toEqual({ status: 200, dataBody: { a: 1 } });
});

test('an invalid body is accepted if the caller asks for it', async () => {
  fakeNetwork(() => ({ body: '<html>' }));
  // The last argument is `ignoreInvalidBody`. Without it, the same answer gives a
  // `NoResponseError`.
  const result = await service_method(host, 'POST', {}, {}, '1000', false, true, true);
  expect(result).toEqual({ status: 200, dataBody: {} });
});

// Callers have to handle both forms: a direct request resolves with `error` set, and a relayed one
// has to be caught.
test('without a response, a direct request has no status and a relayed one rejects', async () => {
  fakeNetwork(() => new TypeError('offline'));
  const nothing = { dataBody: {}, error: expect.any(NoResponseError) };
  expect(await service_method(host, 'GET', {}, undefined, '1000', false, false)).toEqual(nothing);
  await expect(service_method(host, 'GET', {})).rejects.toEqual(new NoResponseError('offline'));
});

test('each request has its own time limit', async () => {
  jest.useFakeTimers();
  fakeNetwork(({ url }) => (url === `${host}fast` ? {} : 'never'));
  const settled: string[] = [];
  // `finally` records the name whether the request succeeds or fails, and `catch` then absorbs the
  // expected rejection of the slow one.
  const send = (name: string, method: string, limit: string, raw: boolean) =>
    service_method(host + name, method, {}, '', limit, raw).finally(() => settled.push(name)).catch(() => {});
  void send('slow', 'POST', '2000', true);
  void send('fast', 'GET', '1000', false);
  // One millisecond before the slow limit, only the answered request has settled. The end of the
  // fast request must neither cancel nor shorten the other's limit.
  await jest.advanceTimersByTimeAsync(1999);
  expect(settled).toEqual(['fast']);
  await jest.advanceTimersByTimeAsync(1);
  expect(settled).toEqual(['fast', 'slow']);
});

test('a request that times out during its encryption does not count as sent', async () => {
  jest.useFakeTimers();
  const sent = fakeNetwork(() => ({}));
  // Encryption takes 2000 ms against a limit of 1000 ms, so the time is up before anything can be
  // sent.
  jest.mocked(generateJWE).mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 2000, 'token')));
  // The handler is attached before the clock moves, as the rejection would otherwise be unhandled
  // while the timers run.
  const failure = service_method(host, 'POST', {}, {}, '1000').catch((error) => error);
  await jest.advanceTimersByTimeAsync(2000);
  // `NoResponseError` is kept for requests that may have reached the server, so this failure must
  // be of another kind.
  expect(await failure).not.toBeInstanceOf(NoResponseError);
  expect(sent.filter((request) => !isReport(request))).toEqual([]);
});

describe('the service ticket', () => {
  test('is fetched once, with the ticket of the sign-in, and sent with every request', async () => {
    // The inner quotes are needed because the stored value is JSON. The address below contains the
    // ticket without them.
    await AsyncStorage.setItem('ticket_tgt', '"TGT-1"');
    // The ticket request goes out directly and gets "ST-1", while relayed requests get an empty
    // object.
    const sent = fakeNetwork(({ relayed }) => ({ body: relayed ? {} : 'ST-1' }));
    await service_method(host, 'GET', {});
    await service_method(host, 'GET', {});
    expect(sent.map(({ url, jwe_st }) => [url, jwe_st])).toEqual([
      [`${settings.TICKET_URL}/cas/v1/tickets/TGT-1`, undefined],
      [host, 'ST-1'],
      [host, 'ST-1'],
    ]);
  });

  // Only the 404 ends the session and removes the flag. A timeout or an unexpected 201 gives no
  // ticket but leaves the member signed in.
  test.each([
    ['never', 'true'],
    [{ status: 201, body: 'ST-1' }, 'true'],
    [{ status: 404 }, null],
  ] as const)('is undefined after %p, and the session flag becomes %p', async (answer, flag) => {
    jest.useFakeTimers();
    await AsyncStorage.multiSet([['ticket_tgt', '"TGT-1"'], ['isSessionActive', 'true']]);
    fakeNetwork(() => answer);
    const ticket = getTokenST();
    // Lets the time limit of the ticket request pass, which the "never" case needs in order to
    // settle.
    await jest.advanceTimersByTimeAsync(15000);
    expect(await ticket).toBeUndefined();
    expect(await AsyncStorage.getItem('isSessionActive')).toBe(flag);
  });

  test.each([
    { body: 'ST-1' },
    { status: 404 },
  ])('is not changed by the late response %j for an earlier session', async (answer) => {
    await AsyncStorage.multiSet([['ticket_tgt', '"TGT-late"'], ['isSessionActive', 'true']]);
    // Another sign-in is stored while the request is still under way, so the answer belongs to a
    // session that is no longer current.
    fakeNetwork(async () => {
      await AsyncStorage.setItem('ticket_tgt', '"TGT-next"');
      return answer;
    });
    expect(await getTokenST()).toBeUndefined();
    // Neither answer may touch the new session: the 200 must not store its ticket, and the 404
    // must not clear the flag.
    expect(await AsyncStorage.multiGet(['ticket_st', 'isSessionActive'])).toEqual([['ticket_st', null], ['isSessionActive', 'true']]);
  });

  test('is not requested again after the session has ended', async () => {
    await AsyncStorage.setItem('ticket_tgt', '"TGT-ended"');
    const sent = fakeNetwork(() => ({ status: 404 }));
    for (let request = 1; request <= 2; request++) expect(await getTokenST()).toBeUndefined();
    // The second call has to return undefined without a request of its own.
    expect(sent).toHaveLength(1);
  });
});

describe('the error report', () => {
  // All but `idUsuario` are credentials, written in mixed case to show that the filter ignores
  // case.
  const headers = { Authorization: 'Bearer 1', APIuser: 'u', aplicationCod: 'c', codAplicacion: 'c', IdPeticion: '1', idUsuario: 'app' };
  beforeEach(() => jest.useFakeTimers());

  const reported = async () => {
    const sent = fakeNetwork((request) => (isReport(request) ? {} : { status: 500, body: { why: 'x' } }));
    await service_method(host, 'POST', headers, { password: 'secret' });
    // The request doesn't wait for its report. Advancing by 0 ms lets the pending promises run, so
    // that the report is sent before the search.
    await jest.advanceTimersByTimeAsync(0);
    return sent.find(isReport);
  };

  test('describes the failed request without its credentials and body', async () => {
    // With a ticket stored, the check that "ST-1" is missing from the report has something to
    // find.
    await AsyncStorage.setItem('ticket_st', 'ST-1');
    setRouteStackGetter(() => ['Home', 'MisDatos']);
    const report = await reported();
    expect(JSON.parse(report?.payload as string)).toMatchObject({
      url: host,
      configRequest: { method: 'POST', headers: { idUsuario: 'app' } },
      errorResponse: { why: 'x' },
      navigationStack: ['Home', 'MisDatos'],
      response_status: 500,
      times: { totalTimeAll: expect.stringMatching(/^\d+\.\d\d Seg$/) },
    });
    // Searches the whole recorded request, including the report's own headers, for names as well
    // as values.
    expect(JSON.stringify(report)).not.toMatch(/Bearer|secret|ST-1|APIuser|aplicationCod|codAplicacion|IdPeticion/);
  });

  test('is not sent by a production build', async () => {
    // `restoreAllMocks` puts the environment back after the test.
    jest.replaceProperty(configuracionAmbiente as { AMBIENTE: string }, 'AMBIENTE', AMBIENTES.PRODUCCION);
    expect(await reported()).toBeUndefined();
  });

  test('names the error if there was no response', async () => {
    const sent = fakeNetwork(() => ({}));
    // Encryption fails before anything is sent, so the report has an error but no response to
    // describe.
    jest.mocked(generateJWE).mockRejectedValueOnce(Object.assign(new Error('late'), { name: 'TimeOutError' }));
    await expect(service_method(host, 'GET', {})).rejects.toThrow('late');
    await jest.advanceTimersByTimeAsync(0);
    const report = JSON.parse(sent.find(isReport)?.payload as string);
    expect(report).toMatchObject({ errorResponse: 'withoutResponse', error: { name: 'TimeOutError', message: 'late' } });
    expect(report).not.toHaveProperty('response_status');
  });
});
