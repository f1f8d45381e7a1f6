import { defineConfig } from '@playwright/test';

import { chromiumFlags, chromiumPath } from '../tools/chromium';

// The tests, the sandbox and the browser have to agree on today's date.
process.env.TZ = 'America/Bogota';

export default defineConfig({
  testDir: '.',
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '75%',
  timeout: 120_000,
  // The app starts slowly on a busy machine.
  expect: { timeout: 15_000 },
  use: {
    launchOptions: { executablePath: chromiumPath(), args: chromiumFlags },
    viewport: { width: 412, height: 915 },
    locale: 'es-CO',
    timezoneId: process.env.TZ,
    // Without a graphics card, animations would keep the processor busy.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
  },
});
