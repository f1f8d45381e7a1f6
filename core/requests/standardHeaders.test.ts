/*
 * Checks where the standard headers take their IP address from on Wi-Fi and on other connections,
 * and that the result is kept, even if it is the fallback. Each case makes two simultaneous calls
 * on a fake clock and a fake network, then a third one that must find the same address.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { networkState } from '@/platform/network';

import { settings } from '../environment';
import { fakeNetwork } from './network.fixture';
import { standardHeaders } from '.';

jest.mock('@/platform/network', () => ({ networkState: jest.fn() }));

const wifi = (ipAddress: string | null) => ({ type: 'wifi', details: { ipAddress } });

beforeEach(() => AsyncStorage.clear());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [wifi('10.0.0.7'), 'never', '10.0.0.7'],
  [wifi(null), 'never', '192.168.1.1'],
  [{ type: 'cellular' }, { body: { ip: '200.1.2.3' } }, '200.1.2.3'],
  [{ type: 'cellular' }, { body: {} }, '192.168.1.1'],
  [{ type: 'cellular' }, 'never', '192.168.1.1'],
] as const)('on %j, with the lookup result %j, the IP address is %s and is stored', async (state, answer, ipAddress) => {
  // Five hours before 03:04:05 UTC is 22:04:05 on the previous day. The expected seconds are left
  // open, because advancing the timers moves the clock.
  jest.useFakeTimers({ now: Date.parse('2027-01-02T03:04:05.678Z') });
  jest.mocked(networkState).mockResolvedValueOnce(state as never);
  const sent = fakeNetwork(() => answer);
  // When the app starts, several calls need the address at the same time.
  const headers = Promise.all([standardHeaders('Bearer 1'), standardHeaders('')]);
  await jest.advanceTimersByTimeAsync(4000);
  expect((await headers)[0]).toEqual({
    Authorization: 'Bearer 1',
    tipoConsulta: '1',
    idUsuario: 'usuarioApp',
    ipAddress,
    fechaPeticion: expect.stringMatching(/^2027-01-01T22:04:\d\d$/),
    codigoSistema: '01',
    'Content-Type': 'application/json',
  });
  // Exactly one entry for two calls shows that they shared the lookup.
  expect(sent.map(({ url }) => url)).toEqual(state.type === 'wifi' ? [] : [settings.PUBLIC_ADDRESS_URL]);
  expect((await standardHeaders('')).ipAddress).toBe(ipAddress);
});
