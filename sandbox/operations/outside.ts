/*
 * Replaces two services outside the insurer: one reports a fixed IP address, and the other
 * receives error reports and refuses those that carry confidential request headers.
 */
import { badRequest, ok, type Operation } from '../operation';

/** The app asks for the phone's public IP address when it is not on Wi-Fi. */
const address: Operation = {
  name: 'address',
  method: 'GET',
  path: '/outside/address',
  relayed: false,
  token: 'none',
  headers: {},
  handle: () => ok({ ip: '203.0.113.7' }),
};

/**
 * Entries have to be in lower case, because the header names are converted before the comparison.
 */
const secrets = ['authorization', 'apiuser', 'aplicationcod', 'codaplicacion', 'idpeticion'];

/** Only pre-production builds send error reports. */
const errorReport: Operation = {
  name: 'errorReport',
  method: 'POST',
  path: '/outside/errors/receiveErrors',
  relayed: false,
  token: 'none',
  headers: {
    'Content-Type': 'application/json',
    trackingSessionId: /./,
    typeApp: 'EPS',
    deviceInfo: /^{/,
    networkData: /^{/,
  },
  body: ['url', 'configRequest', 'errorResponse', 'trackingSessionId', 'navigationStack', 'times', 'saveIn'],
  handle({ body }) {
    // A report without a request or headers counts as having none. The refusal lists header names
    // but not their values.
    const leaked = Object.keys(body.configRequest?.headers ?? {}).filter((name) =>
      secrets.includes(name.toLowerCase()),
    );
    return leaked.length ? badRequest(`the report contains ${leaked.join(', ')}`) : ok();
  },
};

export const outside: Operation[] = [address, errorReport];
