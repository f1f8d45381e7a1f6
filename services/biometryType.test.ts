/*
 * Checks, with a mocked phone, that a biometry type is remembered once it is found, and that
 * finding none is not final.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { getSupportedBiometryType } from 'react-native-keychain';

import { getTypeBiometry } from './biometryType';

jest.mock('react-native-keychain', () => ({ getSupportedBiometryType: jest.fn() }));

test.each([
  ['Fingerprint', true],
  ['TouchID', true],
  ['FaceID', false],
])('for the type %p, getTypeBiometry returns %p and asks the phone only once', async (type, isFingerprint) => {
  // Without this, the type stored by the previous row would be returned and the phone would not be
  // asked.
  await AsyncStorage.clear();
  jest.mocked(getSupportedBiometryType).mockReset().mockResolvedValue(type as never);
  expect([await getTypeBiometry(), await getTypeBiometry()]).toEqual([isFingerprint, isFingerprint]);
  expect(getSupportedBiometryType).toHaveBeenCalledTimes(1);
});

test('a fingerprint that the member sets up later is detected', async () => {
  await AsyncStorage.clear();
  // The phone first reports no biometry, then a fingerprint.
  jest.mocked(getSupportedBiometryType).mockReset().mockResolvedValueOnce(null).mockResolvedValue('Fingerprint' as never);
  expect([await getTypeBiometry(), await getTypeBiometry()]).toEqual([false, true]);
});
