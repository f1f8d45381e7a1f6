/*
 * Builds the web bundle first, because the server needs its folder.
 */
import { serve } from '../sandbox/serve';
import { browserBundleFolder, bundle } from './bundle';

export async function main() {
  await bundle('web');
  await serve({ dist: browserBundleFolder });
}
