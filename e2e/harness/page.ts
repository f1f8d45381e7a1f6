import { readdirSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { bundlePage } from '@/tools/bundlePage';

/** Builds a page without screens, in which tests can call the app's functions by name. */
export function harnessPage(): Promise<string> {
  const services = readdirSync('services').filter((file) => /^\w+\.tsx?$/.test(file));
  const below = ['core/relay', 'core/requests', 'core/store', 'app/session/storeSession'];
  const modules = [...below, ...services.map((file) => `services/${file}`)];
  const lines = modules.map((path, index) => `import * as module${index} from './${path}'; expose(module${index});`);
  return bundlePage('Harness', ["import { expose } from './e2e/harness';", ...lines].join('\n'));
}

/** Opens the page under the app's origin, so that both share their storage. */
export async function openHarness(page: Page, origin: string, body: string) {
  await page.route('**/harness', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${origin}/harness`);
}
