import { serve } from '../sandbox/serve';
import { browserBundle, buildBrowserBundle } from './browserBundle';

/** The app in a browser, against the sandbox. */
export async function main() {
  await buildBrowserBundle();
  await serve({ dist: browserBundle });
}
