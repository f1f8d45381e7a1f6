import { setting } from '../sandbox/settings';
import { bundle } from './bundle';
import { chromiumPath } from './chromium';
import { runJourneys } from './journeys';

export async function main(args: string[]) {
  if (!setting('GATEWAY_URL').startsWith('/')) {
    throw new Error(
      'The browser tests run against the sandbox, but EXPO_PUBLIC_GATEWAY_URL is another server. Move .env.local away.',
    );
  }
  // Without CHROMIUM_PATH, each process of the test runner would look for a browser and install one if needed.
  process.env.CHROMIUM_PATH = chromiumPath();
  await bundle('web');
  await runJourneys('e2e', args);
}
