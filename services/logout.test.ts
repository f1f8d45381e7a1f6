/*
 * Checks which stored keys survive signing out and changing the account. Each test starts with
 * session, member and phone keys in the store, then compares what is left.
 */
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { endSession, handleLogOut } from './logout';

const session = ['access_token', 'cas_ticket', 'isSessionActive', 'lastTime', 'ticket_st', 'ticket_tgt'];
const member = ['foto_user', 'persona'];
const phone = ['deviceID', 'dontAskAgainByUser', 'useBiometrics'];

const stored = async () => [...(await keyValueStore.keys())].sort();
const navigation = { replace: jest.fn() };

beforeEach(async () => {
  navigation.replace.mockClear();
  await setMultiValuesFromAsyncStorage(Object.fromEntries([...session, ...member, ...phone].map((key) => [key, '1'])));
});

test('signing out removes the session, but the app remembers the member', async () => {
  endSession(navigation);
  expect(navigation.replace).toHaveBeenCalledWith('Login');
  expect(await stored()).toEqual([...phone, ...member].sort());
});

test("changing the account removes the member's data but not the phone's, even if one value cannot be removed", async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  // Only the first removal fails, so the others must go on regardless.
  const remove = jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('full'));
  await handleLogOut(navigation);
  // Taken from the recorded call, so the test does not depend on the order of removal.
  const kept = remove.mock.calls[0]![0];
  expect(await stored()).toEqual([...phone, kept].sort());
  expect(navigation.replace).not.toHaveBeenCalled();
  // `handleLogOut` resolves before the route changes, because leaving waits for a 400 ms timer on
  // iOS.
  jest.advanceTimersByTime(400);
  expect(navigation.replace).toHaveBeenCalledWith('Login');
});
