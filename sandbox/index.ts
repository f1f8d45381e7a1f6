/*
 * Starts the sandbox with the browser bundle and reports a failed start.
 */
import { browserBundleFolder } from '../tools/bundle';

import { serve } from './serve';

serve({ dist: browserBundleFolder }).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
