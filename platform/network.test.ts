import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

import { isOnline, networkState, onNetworkState } from './network';

jest.mock('@react-native-community/netinfo', () => ({ fetch: jest.fn(), addEventListener: jest.fn() }));

test.each([
  ['android', 'unknown', null],
  ['android', 'none', false],
  ['web', 'unknown', false],
] as const)('on %s, a state "%s" that is not connected counts as %s', async (os, type, isConnected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const state = { type, isConnected: false, isInternetReachable: false, details: null } as never;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  jest.mocked(NetInfo.addEventListener).mockImplementation((hear) => {
    hear(state);
    return () => {};
  });
  const listener = jest.fn();
  onNetworkState(listener);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ isConnected }));
  expect(await networkState()).toMatchObject({ isConnected });
  expect(await isOnline()).toBe(isConnected === null);
});
