import { defineConfig } from '@playwright/test';

import { chromiumFlags, chromiumPath } from '../tools/chromium';

// The tests and the sandbox have to agree with the browser on what day it is.
process.env.TZ = 'America/Bogota';

export default defineConfig({
  testDir: '.',
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  timeout: 120_000,
  // A busy machine takes its time over the start of the app.
  expect: { timeout: 15_000 },
  use: {
    launchOptions: { executablePath: chromiumPath(), args: chromiumFlags },
    viewport: { width: 412, height: 915 },
    locale: 'es-CO',
    timezoneId: process.env.TZ,
    // A machine without a graphics card is busy with little else than the pictures that move.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
  },
});
