import { serve } from '../sandbox/serve';
import { browserBundle, bundle } from './bundle';

/** The app in a browser, against the sandbox. */
export async function main() {
  await bundle('web');
  await serve({ dist: browserBundle });
}
