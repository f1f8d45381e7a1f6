import { bundle } from './bundle';
import { chromiumPath } from './chromium';
import { runJourneys } from './journeys';

/** The journeys in a real browser. */
export async function main(args: string[]) {
  // Each of the runner's processes would otherwise look for a browser, and install it, by itself.
  process.env.CHROMIUM_PATH = chromiumPath();
  await bundle('web');
  await runJourneys('e2e', args);
}
