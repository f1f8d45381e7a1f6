import { readdirSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { bundlePage } from '@/tools/bundlePage';

/** Builds a page that lets tests call the functions of the modules below by name. It does not contain any screens. */
export function harnessPage(): Promise<string> {
  const services = readdirSync('services').filter((file) => /^\w+\.tsx?$/.test(file));
  const below = ['core/relay', 'core/requests', 'core/store', 'app/session/storeSession'];
  const modules = [...below, ...services.map((file) => `services/${file}`)];
  const lines = modules.map((path, index) => `import * as module${index} from './${path}'; expose(module${index});`);
  return bundlePage('Harness', ["import { expose } from './e2e/harness';", ...lines].join('\n'));
}

/** Opens the page under the sandbox's origin, like a page of the app. */
export async function openHarness(page: Page, origin: string, body: string) {
  await page.route('**/harness', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${origin}/harness`);
}
