import { Platform } from 'react-native';

test.each([
  ['ios', 300_000],
  ['android', 0],
] as const)('on %s a request that nobody limits ends after %i ms', (system, timeout) => {
  jest.replaceProperty(Platform, 'OS', system);
  class Request {
    timeout = 0;
    open() {}
  }
  Object.assign(globalThis, { XMLHttpRequest: Request });
  require('./registerApp');
  const request = new Request();
  request.open();
  expect(request.timeout).toBe(timeout);
});

beforeEach(() => jest.resetModules());
