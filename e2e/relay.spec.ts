/*
 * Sends encrypted calls through the relay and checks that they get through under load, with
 * awkward text and after relay faults. Faults are switched on through the sandbox control, and a
 * reset followed by a successful call shows that a fault does no lasting damage.
 */
import { CALLBACK, expect, test } from './fixtures';

const target = { method: 'GET', url: 'https://insurer.example/' };

test('single and simultaneous requests arrive', async ({ call }) => {
  for (const count of [1, 8, 40]) {
    const answers = await Promise.all(Array.from({ length: count }, () => call('getDynamicListDataNEW', CALLBACK)));
    expect(answers.filter(([, isError]) => isError)).toEqual([]);
  }
});

test('text that contains "</script>" can be encrypted', async ({ call }) => {
  const token = await call('generateJWE', { ...target, payload: '</script><!--\u2028' });
  // The compact form of a JWE has five parts joined by dots: header, encrypted key, initialization
  // vector, ciphertext and tag.
  expect(token.split('.')).toHaveLength(5);
});

test('a relay error only affects the current request', async ({ call, context, sandbox }) => {
  for (const [fault, reason] of [
    [{ module: 'changed' }, 'another digest'],
    [{ module: 'missing' }, 'status 404'],
    [{ key: 'error' }, 'pemReq.status500'],
    [{ key: 'empty' }, 'Invalid pem response'],
    [{ key: 'broken' }, 'not correctly encoded'],
  ] as const) {
    sandbox.control.setRelay(fault);
    await expect(call('generateJWE', target)).rejects.toThrow(reason);
    sandbox.control.reset();
    expect(await call('generateJWE', target)).toEqual(expect.any(String));
    // Clearing the cookies keeps the next fault from meeting state that the successful call left
    // in them.
    await context.clearCookies();
  }
});

test('an expired token is renewed, and requests to a slow relay time out', async ({ call, sandbox }) => {
  await call('getDynamicListDataNEW', CALLBACK);
  sandbox.control.expireTokens();
  expect((await call('getDynamicListDataNEW', CALLBACK))[1]).toBe(false);

  sandbox.control.setRelay({ delay: 3000 });
  // The limit of 500 is far below the relay's delay of 3000, so the call has to abort.
  await expect(call('service_method', target.url, 'GET', {}, undefined, '500')).rejects.toThrow(/abort/i);
  sandbox.control.reset();
  expect((await call('getDynamicListDataNEW', CALLBACK))[1]).toBe(false);
});
