import { Platform } from 'react-native';

import { FirebaseEventLogger } from '@/core/analytics';
import { clearAllAsyncStorage, setStringFromAsyncStorage } from '@/core/store';
import type { Position } from '@/platform/position';

import { getUuidApp } from './credentials';
import { registerThisPhone } from './deviceRegistration';
import * as location from './location';
import * as secureDevices from './secureDevices';

jest.mock('@/platform/deviceInfo', () => ({ deviceInfo: async () => ({ name: 'Pixel', systemVersion: '14' }) }));

const send = jest.spyOn(secureDevices, 'registerSecureDevice');
const place = jest.spyOn(location, 'getLocationDetail');
const report = jest.spyOn(FirebaseEventLogger, 'reportarRegisterSecureDeviceBiometric').mockResolvedValue();

const position = { coords: { latitude: 4.6, longitude: -74.1 } } as Position;
const register = () =>
  registerThisPhone({ documentType: 'PA', documentNumber: ' ab123 ', position, verificationCode: '012345' });

beforeEach(async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(console, 'warn').mockImplementation();
  report.mockClear();
  await clearAllAsyncStorage();
  await setStringFromAsyncStorage('ip', '203.0.113.7');
  place.mockResolvedValue({ country: 'Colombia', department: null, city: null });
});

test('the phone is registered under the identifier that later sign-ins look for', async () => {
  send.mockResolvedValue({ response: { responseCode: 200 } });
  expect(await register()).toBe('registered');
  expect(place).toHaveBeenCalledWith(4.6, -74.1);
  expect(send).toHaveBeenCalledWith({
    documentType: 'PA',
    documentNumber: 'AB123',
    device: 'Pixel',
    operativeSystem: 'android-14',
    department: 'Ubicación, no definida',
    country: 'Colombia',
    city: 'Ubicación, no definida',
    plataform: 'APP',
    ipDevice: '203.0.113.7',
    macDevice: await getUuidApp({ documentType: 'PA', documentNumber: 'AB123' }),
    verificationCode: '012345',
    company: '2',
  });
  const event = { motivo: 'sin_otp', otroMotivo: 'true', sistemaOperativo: 'android' };
  expect(report.mock.calls).toEqual([[event, 'paAB123']]);
});

const refusal = (responseCode: number, responseDescription?: string) => async () => ({
  response: { responseCode, responseDescription },
});

test.each([
  ['a refused code', refusal(400, 'The verification code is not valid'), 'invalid_code'],
  ['another refusal', refusal(500), 'refused'],
  ['no response', async () => false as const, 'failed'],
  ['a failure', () => Promise.reject(new Error()), 'failed'],
])('the phone is not registered after %s', async (_case, answer, outcome) => {
  send.mockImplementation(answer);
  expect(await register()).toBe(outcome);
  expect(report).not.toHaveBeenCalled();
});
