import { serve } from '../sandbox/serve';
import { browserBundle, bundle } from './bundle';

export async function main() {
  await bundle('web');
  await serve({ dist: browserBundle });
}
