/*
 * Checks the timeout that registerApp gives to requests, with a fake request class that starts at
 * 0.
 */
import { Platform } from 'react-native';

test.each([
  ['ios', 300_000],
  ['android', 0],
] as const)('on %s, the default request timeout is %i ms (0 means none)', (system, timeout) => {
  jest.replaceProperty(Platform, 'OS', system);
  class Request {
    timeout = 0;
    open() {}
  }
  Object.assign(globalThis, { XMLHttpRequest: Request });
  // The module changes the request class while it loads, so the platform and the class must be set
  // first.
  require('./registerApp');
  const request = new Request();
  request.open();
  expect(request.timeout).toBe(timeout);
});

// A cached module would not run its code again for the second case.
beforeEach(() => jest.resetModules());
