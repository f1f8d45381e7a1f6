/** @jest-environment node */
import { transformSync } from 'esbuild';

import { workerPage } from '@/core/relay/workerPage';

import { buildEncryptionModule } from './encryptionModule';

// The module is built anew here, so another version of `jose` or another build option changes the
// digest and fails this test.
test('EXPO_PUBLIC_MODULE_INTEGRITY is the digest of the encryption module', () => {
  expect(process.env.EXPO_PUBLIC_MODULE_INTEGRITY).toBe(buildEncryptionModule().integrity);
});

test('the code that encrypts requests only uses syntax that older web views support', () => {
  const page = workerPage({ joseCdnUrl: '', publicKeyUrl: '', integrity: '' }).split(/<\/?script>/)[1]!;
  for (const text of [page, buildEncryptionModule().text]) {
    // Both results are printed by esbuild, so they differ only if syntax had to be rewritten for
    // the old browser, such as `??`.
    const [old, today] = ['chrome63', 'esnext'].map((target) => transformSync(text, { target }).code);
    expect(old).toBe(today);
  }
});
