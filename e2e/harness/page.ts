import { readdirSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { bundlePage } from '@/tools/bundlePage';

/** A page without the app's screens, in which a test calls functions below them by name. */
export function harnessPage(): Promise<string> {
  const services = readdirSync('services').filter((file) => /^\w+\.tsx?$/.test(file));
  const below = ['core/relay', 'core/requests', 'core/store', 'app/session/storeSession'];
  const modules = [...below, ...services.map((file) => `services/${file}`)];
  const lines = modules.map((path, index) => `import * as module${index} from './${path}'; expose(module${index});`);
  return bundlePage('Harness', ["import { expose } from './e2e/harness';", ...lines].join('\n'));
}

/** Shows it at an address of the sandbox, as if it were one of the app's own pages. */
export async function openHarness(page: Page, origin: string, body: string) {
  await page.route('**/harness', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${origin}/harness`);
}
