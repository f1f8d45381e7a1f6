/*
 * Tests how service calls fetch, renew and discard tokens, by recording the requests that reach a
 * fake network and the values left in storage. `gateway` issues numbered tokens, so a list of
 * requests shows which token each one carried and in what order. Some tests replace the session
 * while a response is pending, others make the renewal fail in various ways. `sessionEnd` tells
 * whether a failure signed the member out.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { configuracionAmbiente, settings } from '../environment';
import { getAllAsyncStorage, onSessionEnd } from '../store';
import { fakeNetwork, type SentRequest } from './network.fixture';
import { callService, cas, exchangeTicket, getToken, type ServiceCall } from '.';

jest.mock('./errorReport');
jest.mock('@/platform/network', () => ({
  networkState: async () => ({ type: 'wifi', details: { ipAddress: '10.0.0.7' } }),
}));

const target = 'https://host.example/service';
const tokenUrl = `${configuracionAmbiente.URL_TRABENZA}/token`;
const casUrl = `${configuracionAmbiente.URL_LIFERAY_EPS}token-manager-rest/ticketcas/token`;
const sessionEnd = jest.fn();

const issued = (token: string) => ({ token_type: 'Bearer', access_token: token });
/**
 * The token is JSON text inside the JSON body. With an empty `token`, `body_response` is empty
 * too, which `exchangeTicket` treats as a refusal.
 */
const exchanged = (token: string, responseCode: string | number = 0) => ({
  body: {
    response: { responseCode },
    data: [{ TokenApiManager: { body_response: token && JSON.stringify(issued(token)) } }],
  },
});

/**
 * Starts a fake network and returns a function that lists the requests made so far. `answer` has
 * the first say. If it returns undefined, both token endpoints issue tokens from one counter, and
 * any other address gets an empty answer.
 */
function gateway(answer: (request: SentRequest) => ReturnType<Parameters<typeof fakeNetwork>[0]> | undefined) {
  let issuedTokens = 0;
  const sent = fakeNetwork((request) => {
    const own = answer(request);
    if (own) return own;
    if (request.url === tokenUrl) return { body: issued(`public${++issuedTokens}`) };
    if (request.url === casUrl) return exchanged(`user${++issuedTokens}`);
    return {};
  });
  const names = { [tokenUrl]: 'token', [casUrl]: 'cas', [target]: 'target' };
  // Requests to other addresses, such as the one for a service ticket, are left out of the list.
  return () => sent.flatMap(({ url, headers }) => (names[url] ? `${names[url]} ${headers.Authorization}` : []));
}

/**
 * A signed-in member without an `access_token`, so the first call with a general token has to
 * renew it. The quotation marks are part of the stored `ticket_tgt`, but `currentSession` must
 * yield the bare ticket, since `isCurrentSession` compares it with the value of `cas_ticket`.
 */
const session = (ticket = 'TGT-1') => ({
  ticket_tgt: `"${ticket}"`, cas_ticket: ticket, ticket_st: `ST of ${ticket}`, access_token_public: 'public',
});
const store = (values: Record<string, string>) => AsyncStorage.multiSet(Object.entries(values));
const stored = async () => Object.fromEntries(await getAllAsyncStorage());

beforeEach(async () => {
  await AsyncStorage.clear();
  // Spares the calls a lookup of the address. This is why `ip` appears in the expected contents of
  // the storage.
  await AsyncStorage.setItem('ip', '10.0.0.7');
  jest.spyOn(console, 'log').mockImplementation();
  sessionEnd.mockClear();
  onSessionEnd(sessionEnd);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('callService', () => {
  const call: ServiceCall = { token: 'public', method: 'GET', url: target };
  const basic = `token Basic ${configuracionAmbiente.KEY_ACCESS_TOKEN}`;
  // Refuses only the target, so that fetching a token still succeeds and each repetition carries a
  // new one.
  const refuse = (status = 401) => (request: SentRequest) => (request.url === target ? { status } : undefined);

  // Requests to the target and token fetches draw on the same limit. With `maxAttempts: 3`, the
  // last case has room for the refused request, one fetch and one repetition. For the same reason,
  // a call that starts without a token reaches the target twice, but one that starts with `old`
  // reaches it three times.
  test.each<[string, Partial<ServiceCall>, string | undefined, number, string[]]>([
    ['fetches a missing token', {}, undefined, 200, [basic, 'target Bearer public1']],
    ['repeats a refused request up to the maximum number of attempts', {}, 'old', 401, ['target old', basic, 'target Bearer public1', basic, 'target Bearer public2']],
    ['counts fetching a token as an attempt', {}, undefined, 401, [basic, 'target Bearer public1', basic, 'target Bearer public2']],
    ['does not repeat after another status', {}, 'old', 403, ['target old']],
    ['lets the caller decide what counts as a refusal', { refused: ({ status }) => status === 403, maxAttempts: 3 }, 'old', 403, ['target old', basic, 'target Bearer public1']],
  ])('%s', async (_, own, token, status, requests) => {
    if (token) await AsyncStorage.setItem('access_token_public', token);
    const sent = gateway(refuse(status));
    expect(await callService({ ...call, ...own })).toEqual({ status, dataBody: {} });
    expect(sent()).toEqual(requests);
  });

  test('fetches a missing token only once for simultaneous calls', async () => {
    const sent = gateway(() => undefined);
    await Promise.all([callService(call), callService(call)]);
    expect(sent()).toEqual([basic, 'target Bearer public1', 'target Bearer public1']);
  });

  // With `maxAttempts: 1` there is no repetition, so what is left in storage is the work of the
  // clean-up after the refusal alone.
  test('removes the refused token and ticket even after the last attempt, unless they have been renewed', async () => {
    const refusedOnce = { ...call, token: 'general', maxAttempts: 1 } as const;
    await AsyncStorage.multiSet([['access_token', 'old'], ['ticket_st', 'ST-1']]);
    gateway(refuse());
    await callService({ ...refusedOnce, keepTicket: () => true });
    expect(await stored()).toEqual({ ip: '10.0.0.7', ticket_st: 'ST-1' });

    await AsyncStorage.setItem('access_token', 'old');
    await callService(refusedOnce);
    expect(await stored()).toEqual({ ip: '10.0.0.7' });

    await AsyncStorage.multiSet([['access_token', 'old'], ['ticket_st', 'ST-1']]);
    // Both values are renewed while the refused request is still pending. They differ from the
    // ones that were sent, so the clean-up has to leave them alone.
    gateway(({ url }) => {
      if (url !== target) return undefined;
      void AsyncStorage.multiSet([['access_token', 'new'], ['ticket_st', 'ST-2']]);
      return { status: 401 };
    });
    await callService(refusedOnce);
    expect(await stored()).toMatchObject({ access_token: 'new', ticket_st: 'ST-2' });
  });

  test('repeats a request with another kind of token if the caller asks for it', async () => {
    await AsyncStorage.multiSet([['access_token', 'user'], ['access_token_public', 'public']]);
    const sent = gateway(({ headers }) => (headers.Authorization === 'user' ? { status: 401 } : undefined));
    expect(await callService({ ...call, token: 'general', repeatToken: 'public' })).toMatchObject({ status: 200 });
    expect(sent()).toEqual(['target user', 'target public']);
  });

  // Without a token, the service ticket is the only thing that a repetition can renew, and only
  // relayed requests carry one.
  test.each([
    ['repeats a call without a token once, with a new ticket', true, ['ST-old', 'ST-new']],
    ['does not repeat a direct call without a token', false, [undefined]],
  ])('%s', async (_, relay, tickets) => {
    await store({ ticket_tgt: '"TGT-1"', ticket_st: 'ST-old' });
    // Any address but the target answers `ST-new`, which becomes the next service ticket once
    // `ST-old` has been discarded.
    const sent = fakeNetwork(({ url }) => (url === target ? { status: 401 } : { body: 'ST-new' }));
    const headers = () => ({ Authorization: 'Basic 1' });
    expect(await callService({ ...call, token: 'none', relay, headers })).toEqual({ status: 401, dataBody: {} });
    // `toMatchObject` also compares the lengths of the lists, so an extra request would fail the
    // test.
    expect(sent.filter(({ url }) => url === target)).toMatchObject(
      tickets.map((jwe_st) => ({ headers: { Authorization: 'Basic 1' }, ...(jwe_st && { jwe_st }) })),
    );
  });

  test('returns no status if the request fails or no token can be fetched', async () => {
    await AsyncStorage.setItem('access_token_public', 'old');
    // Every request fails. The first call has a token and fails at the target, while the second,
    // after the storage is cleared, already fails when it fetches a token. Neither may end the
    // session.
    gateway(() => new TypeError('offline'));
    const offline = { dataBody: {}, error: expect.any(Error) };
    expect(await callService(call)).toEqual(offline);
    await AsyncStorage.clear();
    expect(await callService(call)).toEqual(offline);
    expect(sessionEnd).not.toHaveBeenCalled();
  });

  test('renews the user\'s token only once for simultaneous calls', async () => {
    await store(session());
    const sent = gateway(() => undefined);
    const general = { ...call, token: 'general' } as const;
    await Promise.all([callService(general), callService(general)]);
    expect(sent()).toEqual(['cas public', 'target Bearer user1', 'target Bearer user1']);
  });
});

// The answer for `TGT-1` arrives only after `TGT-2` has signed in and exchanged its own ticket.
test.each([
  ['a token', exchanged('first')],
  ['a refusal', exchanged('', 601)],
])('%s for the previous member does not change the session of the next one', async (_, late) => {
  await store(session());
  let signIn: Promise<unknown> | undefined;
  gateway(({ url }) => {
    // The exchange for `TGT-2` comes through here as well. Without the check of `signIn`, each
    // exchange would start another one.
    if (url !== casUrl || signIn) return undefined;
    signIn = store(session('TGT-2')).then(() => exchangeTicket('TGT-2'));
    return signIn.then(() => late);
  });
  await callService({ token: 'general', method: 'GET', url: target });
  await signIn;
  // The late token is called `first`, so one that begins with `user` can only come from the
  // exchange for `TGT-2`.
  expect((await stored()).access_token).toMatch(/^Bearer user/);
  expect(sessionEnd).not.toHaveBeenCalled();
});

test.each([200, 401])('a response with status %p for the previous member is ignored, and the request is not repeated', async (status) => {
  await store({ ...session(), access_token: 'before' });
  const sent = gateway(({ url }) => {
    if (url !== target) return undefined;
    // The next member's session is in storage before the response for the previous member arrives.
    return store({ ...session('TGT-2'), access_token: 'next' }).then(() => ({ status }));
  });
  const { status: told, error } = await callService({ token: 'general', method: 'GET', url: target });
  // Even a status of 200 is withheld, so to the caller it looks as if no response had come.
  expect([told, error]).toEqual([undefined, expect.any(Error)]);
  // A repetition would have sent the previous member's request with the token `next`.
  expect(sent()).toEqual(['target before']);
});

describe('the renewal of the user\'s token', () => {
  const renew = () => callService({ token: 'general', method: 'GET', url: target });

  // The last column tells whether the session ends. Only code 601 and an empty token mean that the
  // ticket was refused. After the other failures the ticket stays stored, so that a later call can
  // try again. An empty body, for example, is read as `{}`, and looking for `responseCode` in it
  // throws an ordinary error.
  test.each([
    ['code 601', exchanged('new', 601), true],
    ['no token', exchanged(''), true],
    ['an empty body', { body: '' }, false],
    ['an HTML page', { body: '<html>' }, false],
    ['no record of a token', { body: { response: { responseCode: 500 }, data: [] } }, false],
    ['status 500', { status: 500 }, false],
    ['status 401', { status: 401 }, false],
    ['no response', new TypeError('offline'), false],
  ])('fails after %s', async (_, answer, ends) => {
    await store(session());
    gateway(({ url }) => (url === casUrl ? answer : undefined));
    // The caller sees the same error for each cause, so the cases differ only in `sessionEnd` and
    // the stored ticket.
    expect(await renew()).toEqual({ dataBody: {}, error: new Error('Error en cas') });
    expect(sessionEnd.mock.calls).toEqual(ends ? [[false]] : []);
    expect((await stored()).cas_ticket).toBe(ends ? undefined : 'TGT-1');
  });

  // `cas` gives up before it contacts any service, and the missing ticket counts as a refused one.
  test('ends the session if there is no ticket, and sends no request', async () => {
    const sent = gateway(() => undefined);
    expect((await renew()).status).toBeUndefined();
    expect(sent()).toEqual([]);
    expect(sessionEnd).toHaveBeenCalledTimes(1);
  });

  // A refused public token costs one exchange request, and the repetition makes two. A missing one
  // is fetched beforehand, so a single request is enough.
  test.each([
    ['public', 2],
    [undefined, 1],
  ])('fetches a public token if the stored one (%s) is refused or missing', async (token, requests) => {
    const { access_token_public: _, ...others } = session();
    await store({ ...others, ...(token && { access_token_public: token }) });
    const sent = gateway(({ headers }) => (headers.Authorization === 'public' ? { status: 401 } : undefined));
    await cas();
    expect(sent().filter((request) => request.startsWith('cas'))).toHaveLength(requests);
    expect((await stored()).access_token).toMatch(/^Bearer user/);
  });

  test('sends its request at most twice', async () => {
    await store(session());
    const sent = gateway(({ url }) => (url === casUrl ? { status: 401 } : undefined));
    await expect(cas()).rejects.toThrow('Error obteniendo token');
    // The first request, a token fetch and the second request take three of the four attempts. A
    // third request would be the fifth, as it needs another fetch first.
    expect(sent().filter((request) => request.startsWith('cas'))).toHaveLength(2);
  });
});

test('a gateway token is requested with the app\'s credentials and a time limit, and stored only if it is public', async () => {
  jest.useFakeTimers();
  const sent = fakeNetwork(() => ({ body: issued('1') }));
  // Has to leave the storage unchanged, because only a public token is kept.
  await getToken('general');
  expect(await stored()).toEqual({ ip: '10.0.0.7' });
  await getToken('public');
  expect(await stored()).toMatchObject({ access_token_public: 'Bearer 1' });
  expect(sent[1]).toMatchObject({
    url: tokenUrl,
    relayed: false,
    payload: `grant_type=password&username=${settings.GATEWAY_USER}&password=${settings.GATEWAY_PASSWORD}`,
  });

  fakeNetwork(() => 'never');
  // The expectation is attached before the clock advances, so that the rejection already has a
  // handler when the time limit strikes.
  const failure = expect(getToken('public')).rejects.toThrow('Error de token público');
  await jest.advanceTimersByTimeAsync(15000);
  await failure;
});
