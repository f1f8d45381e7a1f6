/*
 * Feeds fixed NetInfo states to the network functions and checks how they are normalized for each
 * platform, and that `isOnline` asks a second time before it answers "offline".
 */
import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

import { isOnline, networkState, onNetworkState } from './network';

beforeEach(() => {
  // `isOnline` waits a second before its second check. With fake timers, that second passes only
  // when a test advances it.
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  ['android', 'unknown', null],
  ['android', 'none', false],
  ['web', 'unknown', false],
] as const)('on %s, a disconnected state of type "%s" is returned with isConnected: %s', async (os, type, isConnected) => {
  jest.replaceProperty(Platform, 'OS', os);
  const state = { type, isConnected: false, isInternetReachable: false, details: null } as never;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  jest.mocked(NetInfo.refresh).mockResolvedValue(state);
  // Notifies at once, so the listener has its state by the time `onNetworkState` returns.
  jest.mocked(NetInfo.addEventListener).mockImplementation((notify) => {
    notify(state);
    return () => {};
  });
  const listener = jest.fn();
  onNetworkState(listener);
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ isConnected }));
  expect(await networkState()).toMatchObject({ isConnected });
  // Not awaited yet: the timers have to advance first, or an offline answer would never arrive.
  const answer = isOnline();
  await jest.advanceTimersByTimeAsync(1000);
  // Null means unknown and counts as online. False stays false, because `refresh` returns the same
  // state.
  expect(await answer).toBe(isConnected === null);
});

test('isOnline checks again after a second if the phone seems to be offline', async () => {
  const state = { type: 'none', isConnected: false, isInternetReachable: false, details: null } as never;
  jest.mocked(NetInfo.fetch).mockResolvedValue(state);
  // The second check finds Wi-Fi, so the outdated "offline" from `fetch` must not be the answer.
  jest.mocked(NetInfo.refresh).mockResolvedValue({ ...(state as object), type: 'wifi', isConnected: true } as never);
  const answer = isOnline();
  // One millisecond short of the delay, to show that the second check doesn't come early.
  await jest.advanceTimersByTimeAsync(999);
  expect(NetInfo.refresh).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(await answer).toBe(true);
});
