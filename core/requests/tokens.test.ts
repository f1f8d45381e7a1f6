import AsyncStorage from '@react-native-async-storage/async-storage';

import { configuracionAmbiente, settings } from '../environment';
import { onSessionEnd } from '../store';
import { fakeNetwork, type SentRequest } from './network.fixture';
import { callService, cas, exchangeTicket, getToken, type ServiceCall } from '.';

jest.mock('../relay/generateJWE', () => ({ generateJWE: jest.fn(async (request) => JSON.stringify(request)) }));
jest.mock('./errorReport');
jest.mock('@/platform/network', () => ({
  networkState: async () => ({ type: 'wifi', details: { ipAddress: '10.0.0.7' } }),
}));

const target = 'https://host.example/service';
const tokenUrl = `${configuracionAmbiente.URL_TRABENZA}/token`;
const casUrl = `${configuracionAmbiente.URL_LIFERAY_EPS}token-manager-rest/ticketcas/token`;
const sessionEnd = jest.fn();

const issued = (token: string) => ({ token_type: 'Bearer', access_token: token });
const exchanged = (token: string, responseCode: string | number = 0) => ({
  body: {
    response: { responseCode },
    data: [{ TokenApiManager: { body_response: token && JSON.stringify(issued(token)) } }],
  },
});

/** A gateway that gives out tokens "1", "2", … of each kind; `answer` says what else it does. */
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
  return () => sent.flatMap(({ url, headers }) => (names[url] ? `${names[url]} ${headers.Authorization}` : []));
}

const stored = async () => Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

beforeEach(async () => {
  await AsyncStorage.clear();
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
  const refuse = (status = 401) => (request: SentRequest) => (request.url === target ? { status } : undefined);

  test.each<[string, Partial<ServiceCall>, string | undefined, number, string[]]>([
    ['fetches a missing token', {}, undefined, 200, [basic, 'target Bearer public1']],
    ['repeats within the bound', {}, 'old', 401, ['target old', basic, 'target Bearer public1', basic, 'target Bearer public2']],
    ['counts a fetch like a repeat', {}, undefined, 401, [basic, 'target Bearer public1', basic, 'target Bearer public2']],
    ['repeats no other status', {}, 'old', 403, ['target old']],
    ['takes the word of the call for a refusal', { refused: ({ status }) => status === 403, maxAttempts: 3 }, 'old', 403, ['target old', basic, 'target Bearer public1']],
    ['leaves it to the call whether to repeat', { repeats: () => false }, 'old', 401, ['target old']],
  ])('%s', async (_, own, token, status, requests) => {
    if (token) await AsyncStorage.setItem('access_token_public', token);
    const sent = gateway(refuse(status));
    expect(await callService({ ...call, ...own })).toEqual({ status, dataBody: {} });
    expect(sent()).toEqual(requests);
  });

  test('drops the refused token and ticket after the last refusal too, but not what has been renewed meanwhile', async () => {
    const refusedOnce = { ...call, token: 'general', maxAttempts: 1 } as const;
    await AsyncStorage.multiSet([['access_token', 'old'], ['ticket_st', 'ST-1']]);
    gateway(refuse());
    await callService({ ...refusedOnce, keepTicket: () => true });
    expect(await stored()).toEqual({ ip: '10.0.0.7', ticket_st: 'ST-1' });

    await AsyncStorage.setItem('access_token', 'old');
    await callService(refusedOnce);
    expect(await stored()).toEqual({ ip: '10.0.0.7' });

    await AsyncStorage.multiSet([['access_token', 'old'], ['ticket_st', 'ST-1']]);
    gateway(({ url }) => {
      if (url !== target) return undefined;
      void AsyncStorage.multiSet([['access_token', 'new'], ['ticket_st', 'ST-2']]);
      return { status: 401 };
    });
    await callService(refusedOnce);
    expect(await stored()).toMatchObject({ access_token: 'new', ticket_st: 'ST-2' });
  });

  test('repeats with the other kind of token where the call says so', async () => {
    await AsyncStorage.multiSet([['access_token', 'user'], ['access_token_public', 'public']]);
    const sent = gateway(({ headers }) => (headers.Authorization === 'user' ? { status: 401 } : undefined));
    expect(await callService({ ...call, token: 'general', repeatToken: 'public' })).toMatchObject({ status: 200 });
    expect(sent()).toEqual(['target user', 'target public']);
  });

  test('answers without a status when the request or the token fails', async () => {
    await AsyncStorage.setItem('access_token_public', 'old');
    gateway(() => new TypeError('offline'));
    const offline = { dataBody: {}, error: expect.any(Error) };
    expect(await callService(call)).toEqual(offline);
    await AsyncStorage.clear();
    expect(await callService(call)).toEqual(offline);
    expect(sessionEnd).not.toHaveBeenCalled();
  });

  test('calls that miss the user\'s token together share one renewal, and end the session when it fails', async () => {
    await AsyncStorage.multiSet([['cas_ticket', 'TGT-1'], ['access_token_public', 'public']]);
    const sent = gateway(() => undefined);
    const general = { ...call, token: 'general' } as const;
    await Promise.all([callService(general), callService(general)]);
    expect(sent()).toEqual(['cas public', 'target Bearer user1', 'target Bearer user1']);

    await AsyncStorage.multiRemove(['access_token', 'cas_ticket']);
    expect((await callService(general)).status).toBeUndefined();
    expect(sessionEnd).toHaveBeenCalledWith(false);
  });
});

test.each([
  ['a token', exchanged('first')],
  ['a refusal', { status: 500 }],
])('%s for the member before does not touch the session of the next one', async (_, late) => {
  await AsyncStorage.multiSet([['cas_ticket', 'TGT-1'], ['access_token_public', 'public']]);
  let signIn: Promise<unknown> | undefined;
  gateway(({ url }) => {
    if (url !== casUrl || signIn) return undefined;
    signIn = exchangeTicket('TGT-2');
    return signIn.then(() => late);
  });
  await callService({ token: 'general', method: 'GET', url: target });
  await signIn;
  expect((await stored()).access_token).toMatch(/^Bearer user/);
  expect(sessionEnd).not.toHaveBeenCalled();
});

describe('cas', () => {
  const tokens = { access_token: 'old', access_token_public: 'public', cas_ticket: 'TGT-1' };
  const { access_token_public, cas_ticket } = tokens;

  test.each([
    ['a token', exchanged('new'), { ...tokens, access_token: 'Bearer new' }],
    ['code 601', exchanged('new', 601), { access_token_public }],
    ['no token', exchanged(''), { access_token_public }],
    ['a broken body', { body: '<html>' }, { access_token_public, cas_ticket }],
    ['status 500', { status: 500 }, { access_token_public, cas_ticket }],
    ['nothing', new TypeError('offline'), { access_token_public, cas_ticket }],
  ])('answered with %s keeps what is still worth something', async (_, answer, left) => {
    await AsyncStorage.multiSet(Object.entries(tokens));
    gateway(({ url }) => (url === casUrl ? answer : undefined));
    await cas().catch((error) => expect(error.message).toBe('Error obteniendo token'));
    expect(await stored()).toEqual({ ip: '10.0.0.7', ...left });
  });

  test.each([
    ['public', 2],
    [undefined, 1],
  ])('with the public token %s gets a new one in time', async (token, requests) => {
    await AsyncStorage.setItem('cas_ticket', 'TGT-1');
    if (token) await AsyncStorage.setItem('access_token_public', token);
    const sent = gateway(({ headers }) => (headers.Authorization === 'public' ? { status: 401 } : undefined));
    await cas();
    expect(sent().filter((request) => request.startsWith('cas'))).toHaveLength(requests);
    expect((await stored()).access_token).toMatch(/^Bearer user/);
  });

  test('sends the same request twice at the most, and none without a ticket', async () => {
    const sent = gateway(({ url }) => (url === casUrl ? { status: 401 } : undefined));
    await expect(cas()).rejects.toThrow('Error obteniendo token');
    expect(sent()).toEqual([]);
    await AsyncStorage.setItem('cas_ticket', 'TGT-1');
    await expect(cas()).rejects.toThrow('Error obteniendo token');
    expect(sent().filter((request) => request.startsWith('cas'))).toHaveLength(2);
  });
});

test('the gateway token goes out with the app\'s credentials, is kept only as the public one, and does not wait for ever', async () => {
  jest.useFakeTimers();
  const sent = fakeNetwork(() => ({ body: issued('1') }));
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
  const failure = expect(getToken('public')).rejects.toThrow('Error de token público');
  await jest.advanceTimersByTimeAsync(15000);
  await failure;
});
