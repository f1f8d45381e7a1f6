/*
 * Checks when the tracking question appears and what is stored afterwards, for both systems and
 * different permissions. The platform module runs for real on top of a mocked Expo library.
 */
import * as transparency from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import { getValueFromAsyncStorage, removeValue } from '@/core/store';

import { getTracking } from './tracking';

jest.mock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: jest.fn(),
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'denied' })),
}));

// Puts back the real `Platform.OS`.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['ios', 'undetermined', 1, 'denied'],
  ['ios', 'granted', 0, 'authorized'],
  ['ios', 'denied', 0, null],
  ['android', 'granted', 0, null],
] as const)('on %s, if the tracking permission is %s, the app asks for it %i times', async (system, status, times, stored) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.mocked(transparency.getTrackingPermissionsAsync).mockResolvedValue({ status } as transparency.PermissionResponse);
  // Clears the calls counted in earlier cases but keeps the "denied" answer.
  jest.mocked(transparency.requestTrackingPermissionsAsync).mockClear();
  // Without this, a value from the previous case could pass for a newly stored one.
  await removeValue('trackingStatus');

  await getTracking();
  expect(transparency.requestTrackingPermissionsAsync).toHaveBeenCalledTimes(times);
  expect(await getValueFromAsyncStorage('trackingStatus')).toBe(stored);
});
