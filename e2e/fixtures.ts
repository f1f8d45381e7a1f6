import { expect, test as base } from '@playwright/test';

import { startSandbox, type Sandbox } from '@/sandbox/server';
import { browserBundle } from '@/tools/bundle';

import { CALLBACK } from './harness/callback';
import { harnessPage, openHarness } from './harness/page';

export { CALLBACK, expect };

export type Call = (name: string, ...args: unknown[]) => ReturnType<typeof window.call>;

interface Fixtures {
  /** The insurer of this one test, as good as new. */
  sandbox: Sandbox;
  /** Calls a function of `core` or `services` in a page of its own, which shares its storage with the app. */
  call: Call;
}

export const test = base.extend<Fixtures, { harness: string }>({
  sandbox: async ({}, provide) => {
    const sandbox = await startSandbox({ port: 0, dist: browserBundle });
    // What a service function has not named as a list shows itself where there is one record or none.
    sandbox.control.collapseLists();
    await provide(sandbox);
    await sandbox.close();
  },
  baseURL: ({ sandbox }, provide) => provide(sandbox.url),

  page: async ({ page }, provide) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    page.on('console', (message) => {
      // Requests that the insurer refuses, as many a journey wants it, are told so, too.
      const isOfNetwork = message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && !isOfNetwork) errors.push(new Error(message.text()));
    });
    await provide(page);
    expect(errors, 'errors that nothing in the page caught, or that a screen has thrown').toEqual([]);
  },

  harness: [async ({}, provide) => provide(await harnessPage()), { scope: 'worker' }],
  call: async ({ context, harness, sandbox }, provide) => {
    const page = await context.newPage();
    await openHarness(page, sandbox.url, harness);
    // A page behind another one is drawn once a second.
    await context.pages()[0]!.bringToFront();
    await provide((name, ...args) => page.evaluate(([name, args]) => window.call(name, args), [name, args] as const));
  },
});

/** The demo member. */
export const carolina = { documentType: 'CC', documentNumber: '1020304050' };

/** Leaves the phone as a sign-in does, with so many minutes gone since. */
export async function rememberSignIn(call: Call, minutesAgo = 0, member = carolina) {
  const request = {
    ...member,
    password: await call('encriptarContrasena', 'Clave*Segura1'),
    methodContactMail: true,
    methodContactMovil: true,
    verificationCode: '123456',
  };
  const [{ data }] = await call('logIn', request, CALLBACK);
  await call('storeSession', data[0]);
  await call('saveEmailAndPhoneUserWithAsteriks', { movil: '300*****10', eMail: 'ca*****@arvelia.example' });
  await call('setObjectFromAsyncStorage', 'lastTime', new Date(Date.now() - minutesAgo * 60_000));
}

/** What the app sends to register a phone as the member's own, from which no code is asked. */
export const phoneRecord = (member: { documentType: string; documentNumber: string }, macDevice: string) => ({
  ...member,
  macDevice,
  device: 'Pixel',
  operativeSystem: 'android-14',
  department: 'Bogotá',
  country: 'Colombia',
  city: 'Ubicación, no definida',
  plataform: 'APP',
  ipDevice: '203.0.113.7',
  company: '2',
  verificationCode: '123456',
});
