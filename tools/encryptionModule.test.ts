/** @jest-environment node */
import { buildEncryptionModule } from './encryptionModule';

test('the build knows the digest of the module that it is served', () => {
  expect(process.env.EXPO_PUBLIC_MODULE_INTEGRITY).toBe(buildEncryptionModule().integrity);
});
