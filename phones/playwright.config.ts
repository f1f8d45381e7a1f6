/*
 * Runs the tests of this folder for Android and for iOS, in parallel, with two minutes for each
 * test.
 */
import { defineConfig } from '@playwright/test';

import type { Options } from './fixtures';

export default defineConfig<Options>({
  testDir: '.',
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  timeout: 120_000,
  projects: [
    { name: 'android', use: { platform: 'android' } },
    { name: 'ios', use: { platform: 'ios' } },
  ],
});
