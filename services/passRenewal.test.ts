/*
 * Follows a stored password through refusal, renewal and recovery, with a map in place of the
 * phone's keychain. Two members start each test with the same stored password, so a change that
 * touches the wrong member shows up in the expectations for `luis`.
 */
import { Platform } from 'react-native';

import * as reader from '@/platform/biometryType';

import { getPass, inKeychain, savePass } from './credentials';
import { consumePasswordSaveOffer, dropRefusedPass, renewRecoveredPass, renewRefusedPass } from './passRenewal';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The map is read inside the functions, when they are called, so it
 * exists by then.
 */
const mockEntries = new Map<string, string>();
jest.mock('@/platform/credentials', () => ({
  credentialStore: {
    has: async (name: string) => mockEntries.has(name),
    read: async (name: string) => mockEntries.get(name) ?? null,
    write: async (name: string, { password }: { password: string }) => {
      mockEntries.set(name, password);
      return { service: name };
    },
    remove: async (name: string) => mockEntries.delete(name),
  },
}));

const ana = { documentType: 'CC', documentNumber: '1' };
const luis = { documentType: 'CC', documentNumber: '2' };

beforeEach(async () => {
  jest.spyOn(reader, 'biometryType').mockResolvedValue('Fingerprint');
  await savePass({ ...ana, password: 'old' });
  await savePass({ ...luis, password: 'old' });
});

test('the next sign-in of the same member replaces a refused password, if the phone supports biometrics', async () => {
  // Only `ana`'s password is read before the refusals. The same refusal for `luis`, whose password
  // has not been read, must leave his entry alone.
  await getPass(ana);
  await dropRefusedPass({ ...luis, password: 'old' });
  await dropRefusedPass({ ...ana, password: 'old' });
  expect([await inKeychain(ana), await getPass(luis)]).toEqual([false, 'old']);

  // Nothing is due for `luis`, so his new password is ignored.
  await renewRefusedPass({ ...luis, password: 'new' });
  // Without biometrics, the renewal returns before it changes anything. It therefore stays due,
  // and the same call succeeds below.
  jest.mocked(reader.biometryType).mockResolvedValueOnce(null);
  await renewRefusedPass({ ...ana, password: 'new' });
  expect([await inKeychain(ana), await getPass(luis)]).toEqual([false, 'old']);
  await renewRefusedPass({ ...ana, password: 'new' });
  expect(await getPass(ana)).toBe('new');
});

test.each([
  ['ios', 'new'],
  // Android would ask for a fingerprint, so the next sign-in offers to store the password instead.
  ['android', false],
] as const)('after a password recovery on %s, the stored password is %s', async (system, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  await renewRecoveredPass({ ...ana, password: 'new' });
  expect([await getPass(ana), await getPass(luis)]).toEqual([expected, 'old']);
  // The calls run from left to right: `luis` has no offer, `ana` has one, and her second call
  // finds it used up.
  expect([await consumePasswordSaveOffer(luis), await consumePasswordSaveOffer(ana), await consumePasswordSaveOffer(ana)]).toEqual([false, true, false]);
});
