/** @jest-environment node */
import { transformSync } from 'esbuild';

import { workerPage } from '@/core/relay/workerPage';

import { buildEncryptionModule } from './encryptionModule';

test('the build knows the digest of the module that it is served', () => {
  expect(process.env.EXPO_PUBLIC_MODULE_INTEGRITY).toBe(buildEncryptionModule().integrity);
});

test('page and module are readable for the web views of older phones', () => {
  const page = workerPage({ joseCdnUrl: '', publicKeyUrl: '', integrity: '' }).split(/<\/?script>/)[1]!;
  for (const text of [page, buildEncryptionModule().text]) {
    const [old, today] = ['chrome63', 'esnext'].map((target) => transformSync(text, { target }).code);
    expect(old).toBe(today);
  }
});
