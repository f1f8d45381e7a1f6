import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Page } from '@playwright/test';

import { startSandbox } from '@/sandbox/server';
import { bundlePage } from '@/tools/bundlePage';

import { expect, rememberSignIn, test as base } from './fixtures';
import { button, isAt } from './steps';

/** The app, with a way to any place from outside of its screens. */
const opener = `
document.getElementById('root').style.display = 'flex';
import './index';
import { StackActions } from '@react-navigation/native';
import { openMap } from './app/map';
import { navigationRef } from './app/routes';

const push = (name, params) => navigationRef.dispatch(StackActions.push(name, params));
window.openMap = (params) => openMap({ push }, params);
`;

const test = base.extend<object, { appWithOpener: string }>({
  appWithOpener: [
    async ({}, provide) => {
      const folder = mkdtempSync(join(tmpdir(), 'opener-'));
      writeFileSync(join(folder, 'index.html'), await bundlePage('Opener', opener));
      await provide(folder);
      rmSync(folder, { recursive: true });
    },
    { scope: 'worker' },
  ],
  sandbox: async ({ appWithOpener }, provide) => {
    const sandbox = await startSandbox({ port: 0, dist: appWithOpener });
    await provide(sandbox);
    await sandbox.close();
  },
});

const params = {
  destination: { nombre: 'Centro Médico #1', latitude: '4.7109', longitude: '74.0721' },
  backScreen: 'RedAtencion',
};
const open = (page: Page) =>
  page.evaluate((given) => (window as unknown as { openMap(place: object): Promise<void> }).openMap(given), params);

const middleOf = async (page: Page, name: string) => {
  const { x, y, width, height } = (await page.getByRole('img', { name, exact: true }).boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

test('a map shows the way to a place, hands it to the phone, and leads back', async ({ page, call }) => {
  await rememberSignIn(call);
  await page.goto('/');
  await isAt(page, 'Home');

  await open(page);
  await isAt(page, 'Map');
  await button(page, 'Permitir').click();
  await expect(page.locator('polyline')).toHaveAttribute('points', /^\d.* \d/);
  // It lies north of the member, and a little to the west.
  const [member, place] = [await middleOf(page, 'Tu ubicación'), await middleOf(page, 'Centro Médico #1')];
  expect([place.x < member.x, place.y < member.y - 300]).toEqual([true, true]);

  await button(page, 'Cómo llegar').click();
  const handedOver = page.getByRole('dialog', { name: 'Tu teléfono abriría los mapas' });
  await expect(handedOver).toContainText('geo:0,0?q=4.7109,-74.0721(Centro Médico #1)');
  await button(handedOver, 'Cerrar').click();
  await page.goBack();
  await isAt(page, 'Home');
});

test("a phone without Google's services has a map of its own", async ({ page, call }) => {
  await page.addInitScript(() => {
    window.standInAnswers = { googleServices: 'missing', location: 'denied' };
  });
  await rememberSignIn(call);
  await page.goto('/');
  await isAt(page, 'Home');

  await open(page);
  await isAt(page, 'MapHMS');
  await expect(page.frameLocator('iframe:visible').getByAltText('4.7109, -74.0721')).toBeVisible();
  await button(page, 'Cerrar').click();
  await isAt(page, 'RedAtencion');
});
