import { setting } from '../sandbox/settings';
import { bundle } from './bundle';
import { chromiumPath } from './chromium';
import { runJourneys } from './journeys';

/** The journeys in a real browser. */
export async function main(args: string[]) {
  if (!setting('GATEWAY_URL').startsWith('/')) {
    throw new Error(
      'EXPO_PUBLIC_GATEWAY_URL leads away from the sandbox, against which the journeys run: move .env.local away.',
    );
  }
  // Each of the runner's processes would otherwise look for a browser, and install it, by itself.
  process.env.CHROMIUM_PATH = chromiumPath();
  await bundle('web');
  await runJourneys('e2e', args);
}
