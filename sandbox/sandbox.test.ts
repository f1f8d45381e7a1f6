/** @jest-environment node */
import { createPublicKey } from 'node:crypto';

import { CompactEncrypt } from 'jose';

import type { Request } from './checks';
import { createControl } from './control';
import { createDispatcher } from './dispatch';
import { ok, pairs, type Operation } from './operation';
import { startSandbox, type Sandbox } from './server';
import { SandboxState } from './state';

beforeEach(() => {
  // Keeps the relay's messages about refused requests out of the test output.
  jest.spyOn(console, 'log').mockImplementation();
});

describe('an operation', () => {
  // One invented operation combines the kinds of rule to be tested: a path parameter, pairs, a
  // fixed header, a header pattern, a required field and an empty answer.
  const operation: Operation = {
    name: 'search',
    method: 'POST',
    path: `/gateway/search/:kind/${pairs('tipoId', 'numeroId')}`,
    token: 'user',
    headers: { codigoSistema: '01', fechaPeticion: /^\d{4}-/ },
    body: ['text'],
    empty: { found: [] },
    // Returns what the dispatcher passed in, so that the tests can compare it.
    handle: ({ params, member }) => ok({ params, userId: member?.userId }),
  };
  // These tests call the dispatcher directly, without a server. The state must be the one that
  // issues the tokens and tickets below, or the dispatcher could not find their owner.
  const state = new SandboxState();
  const control = createControl(state, [operation]);
  const dispatch = createDispatcher([operation], state, control);
  const member = state.members[0]!;
  const token = `Bearer ${state.issueToken(member)}`;
  const publicToken = `Bearer ${state.issueToken('public')}`;
  const ticket = state.issueTicket('ST', member);
  // The names are in lower case, as Node delivers them and as `decryptRequest` makes them.
  const headers = { authorization: token, codigosistema: '01', fechapeticion: '2027-01-01T10:00:00' };

  // A change replaces a whole property, so a case that alters one header has to spread `headers`
  // itself.
  const request = (changes: Partial<Request> = {}): Request => ({
    method: 'POST',
    url: new URL('http://localhost/gateway/search/a%2Fb/tipoId/1/numeroId/%2520/'),
    headers,
    body: { text: 'x' },
    ticket,
    ...changes,
  });

  test('receives the decoded path values and the owner of the token', async () => {
    // Values are decoded exactly once: "%2520" becomes "%20", and a second decoding would turn it
    // into a space. The encoded slash in "a%2Fb" must not split the path.
    const params = { kind: 'a/b', tipoId: '1', numeroId: '%20' };
    expect(await dispatch(request())).toEqual(ok({ params, userId: member.userId }));
  });

  // Each case breaks one rule of a valid request. An empty ticket stands for a relayed request
  // without a service ticket and gets 401; an undefined one stands for a request that bypassed the
  // relay and gets 400.
  test.each<[string, number, Partial<Request>]>([
    ['no token', 401, { headers: { ...headers, authorization: '' } }],
    ['the public token', 401, { headers: { ...headers, authorization: publicToken } }],
    ['no service ticket', 401, { ticket: '' }],
    ['a missing header', 400, { headers: { authorization: token, codigosistema: '01' } }],
    ['a wrong header', 400, { headers: { ...headers, codigosistema: '1' } }],
    ['an additional header', 400, { headers: { ...headers, idusuario: 'usuarioApp' } }],
    ['a missing field', 400, { body: {} }],
    ['a direct connection', 400, { ticket: undefined }],
    ['path values in another order', 404, { url: new URL('http://localhost/gateway/search/a/numeroId/2/tipoId/1/') }],
  ])('a request with %s gets status %i', async (_case, status, changes) => {
    expect(await dispatch(request(changes))).toMatchObject({ status, body: { error: expect.any(String) } });
  });

  test('fails as configured through the control interface', async () => {
    control.fail('search', { status: 503, times: 1 });
    expect((await dispatch(request())).status).toBe(503);
    control.fail('search', { empty: true });
    expect(await dispatch(request())).toEqual(ok({ found: [] }));
    // After the reset the handler itself must answer again, recognisable by `userId`, which the
    // `empty` answer lacks.
    control.reset();
    expect((await dispatch(request())).body).toHaveProperty('userId');
  });
});

describe('a running sandbox', () => {
  let sandbox: Sandbox;
  beforeAll(async () => {
    // Port 0 avoids a clash with a sandbox that is already running.
    sandbox = await startSandbox({ port: 0 });
  });
  afterAll(() => sandbox.close());

  // The last column is the expected Access-Control-Allow-Origin header. Null means that it is
  // absent, so a page from another origin cannot read the control interface.
  test.each([
    ['GET', '/relay/jwe/publickey', 200, '*'],
    ['OPTIONS', '/relay/jwe', 204, '*'],
    ['GET', '/pages/pictures/center.png', 200, '*'],
    ['GET', '/control', 200, null],
    ['POST', '/control/reset', 403, null],
  ])('responds to a page from another origin: %s %s with %i', async (method, path, status, readers) => {
    const answer = await fetch(`${sandbox.url}${path}`, { method, headers: { Origin: 'http://localhost:1' } });
    expect([answer.status, answer.headers.get('Access-Control-Allow-Origin')]).toEqual([status, readers]);
  });

  // Each case changes at most one value of the token. The first changes none: it passes the
  // relay's checks and fails only in the dispatcher. `JSON.stringify` omits undefined values, so
  // `jwe_st` is really missing in the third. One hour, 3,600,000 ms, exceeds the permitted five
  // minutes.
  test.each([
    ['a request without the access token', 401, {}],
    ['an old relay token', 400, { jwe_date: Date.now() - 3_600_000 }],
    ['a relay token without a ticket', 400, { jwe_st: undefined }],
    ['a URL without a host', 400, { jwe_endpoint: '/outside/address' }],
  ])('the relay responds to %s with %i', async (_case, status, changes) => {
    const jwe = {
      jwe_st: '',
      jwe_method: 'GET',
      jwe_date: Date.now(),
      jwe_endpoint: `${sandbox.url}/gateway/vurn/api/portales/1.0.0/dynamic-list/get-dynamic-data-list`,
      ...changes,
    };
    const pem = await (await fetch(`${sandbox.url}/relay/jwe/publickey`)).text();
    // Both algorithms must be the ones that `decryptRequest` accepts. Without a Content-Type
    // header, `jwe_contentType` has to be absent too.
    const body = await new CompactEncrypt(Buffer.from(JSON.stringify({ headers: {}, payload: {}, jwe })))
      .setProtectedHeader({ alg: 'RSA-OAEP-256', enc: 'A128GCM' })
      .encrypt(createPublicKey(pem));
    const answer = await fetch(`${sandbox.url}/relay/jwe`, {
      method: 'POST',
      headers: { 'Content-Type': 'text/plain' },
      body,
    });
    expect(answer.status).toBe(status);
  });
});
