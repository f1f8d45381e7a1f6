/*
 * Extends Playwright's `test` with a sandbox server and a function that starts phones connected to
 * it. A test may start several phones; they are closed and their errors collected when it ends.
 */
import { setTimeout as pause } from 'node:timers/promises';

import { expect, test as base } from '@playwright/test';

import { type Sandbox, startSandbox } from '@/sandbox/server';
import { codeFiles } from '@/tools/bundle';

import { Phone, type StartOptions } from './native/phone';

export { expect };

export interface Options {
  platform: 'android' | 'ios';
}

interface Fixtures {
  sandbox: Sandbox;
  /** An exception or a console error in the app fails the test. */
  startPhone: (start?: StartOptions) => Phone;
}

export const test = base.extend<Options & Fixtures>({
  platform: ['android', { option: true }],

  sandbox: async ({}, provide) => {
    // Port 0 lets the system pick a free port, so sandboxes running at the same time do not
    // collide.
    const sandbox = await startSandbox({ port: 0 });
    await provide(sandbox);
    await sandbox.close();
  },

  startPhone: async ({ platform, sandbox }, provide, testInfo) => {
    const phones: Phone[] = [];
    await provide((start) => {
      const phone = new Phone({ ...start, platform, sandbox, codeFile: codeFiles(platform)[0] });
      phones.push(phone);
      return phone;
    });
    // Errors caused by the last step can appear a moment later.
    await pause(500);
    for (const phone of phones) phone.close();
    const errors = phones.flatMap((phone) => phone.errors);
    const hasFailed = errors.length > 0 || testInfo.status !== testInfo.expectedStatus;
    if (hasFailed || process.env.PHONE_EVENT_LOG) console.log(phones.flatMap(({ eventLog }) => eventLog).join('\n'));
    // An error from the app is thrown only if the test has none of its own, which would otherwise
    // be harder to find.
    if (errors[0] && testInfo.errors.length === 0) throw errors[0];
  },
});
