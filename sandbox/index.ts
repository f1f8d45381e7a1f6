import { browserBundle } from '../tools/bundle';

import { serve } from './serve';

serve({ dist: browserBundle }).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
