import { keyValueStore } from '@/platform/keyValueStore';

import { handleLogOut } from './logout';

test('the member is forgotten and the phone is not, also when a value cannot be removed', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  for (const key of ['deviceID', 'useBiometrics', 'dontAskAgainByUser', 'access_token', 'persona', 'lastTime']) {
    await keyValueStore.set(key, '1');
  }
  jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('full'));
  const navigation = { replace: jest.fn() };

  await handleLogOut(navigation);
  expect((await keyValueStore.keys()).toSorted()).toEqual([
    'access_token', 'deviceID', 'dontAskAgainByUser', 'useBiometrics',
  ]);
  expect(navigation.replace).not.toHaveBeenCalled();
  jest.advanceTimersByTime(400);
  expect(navigation.replace).toHaveBeenCalledWith('Login');
});
