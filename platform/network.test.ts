import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

import { isOnline, networkState, onNetworkState } from './network';

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  ['android', 'unknown', null],
  ['android', 'none', false],
  ['web', 'unknown', false],
] as const)('on %s, a state "%s" that is not connected counts as %s', async (os, type, isConnected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const state = { type, isConnected: false, isInternetReachable: false, details: null } as never;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  jest.mocked(NetInfo.refresh).mockResolvedValue(state);
  jest.mocked(NetInfo.addEventListener).mockImplementation((hear) => {
    hear(state);
    return () => {};
  });
  const listener = jest.fn();
  onNetworkState(listener);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ isConnected }));
  expect(await networkState()).toMatchObject({ isConnected });
  const answer = isOnline();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await answer).toBe(isConnected === null);
});

test('"offline" is checked again after a second', async () => {
  const state = { type: 'none', isConnected: false, isInternetReachable: false, details: null } as never;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  jest.mocked(NetInfo.refresh).mockResolvedValue({ ...(state as object), type: 'wifi', isConnected: true } as never);
  const answer = isOnline();
  await jest.advanceTimersByTimeAsync(999);
  expect(NetInfo.refresh).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(await answer).toBe(true);
});
