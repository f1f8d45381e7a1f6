import { expect, test as base } from '@playwright/test';

import { startSandbox, type Sandbox } from '@/sandbox/server';
import { browserBundleFolder } from '@/tools/bundle';

import { CALLBACK } from './harness/callback';
import { harnessPage, openHarness } from './harness/page';

export { CALLBACK, expect };

export type Call = (name: string, ...args: unknown[]) => ReturnType<typeof window.call>;

interface Fixtures {
  sandbox: Sandbox;
  /** Calls a function of the app, such as `logIn`, in a separate page that shares its storage with the app. */
  call: Call;
}

export const test = base.extend<Fixtures, { harness: string }>({
  sandbox: async ({}, provide) => {
    const sandbox = await startSandbox({ port: 0, dist: browserBundleFolder });
    // Like the insurer, send single records without a list. The app has to convert them to lists.
    sandbox.control.collapseLists();
    await provide(sandbox);
    await sandbox.close();
  },
  baseURL: ({ sandbox }, provide) => provide(sandbox.url),

  page: async ({ page }, provide) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    page.on('console', (message) => {
      // Browsers also log refused requests as errors, and many tests cause them on purpose.
      const isFailedRequest = message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && !isFailedRequest) errors.push(new Error(message.text()));
    });
    await provide(page);
    expect(errors, 'errors that nothing in the page caught, or that a screen has thrown').toEqual([]);
  },

  harness: [async ({}, provide) => provide(await harnessPage()), { scope: 'worker' }],
  call: async ({ context, harness, sandbox }, provide) => {
    const page = await context.newPage();
    await openHarness(page, sandbox.url, harness);
    // Browsers only render a background page once a second.
    await context.pages()[0]!.bringToFront();
    await provide((name, ...args) => page.evaluate(([name, args]) => window.call(name, args), [name, args] as const));
  },
});

export const carolina = { documentType: 'CC', documentNumber: '1020304050' };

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

/** The data that the app sends to register a phone. */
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
