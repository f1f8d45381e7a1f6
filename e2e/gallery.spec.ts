import AxeBuilder from '@axe-core/playwright';

import { bundlePage } from '@/tools/bundlePage';

import { expect, test } from './fixtures';

test.beforeEach(async ({ page }) => {
  const body = await bundlePage('Gallery', "import './design-system/gallery';");
  await page.route('**/gallery', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/gallery');
});

test('screen readers find a role, a name and a state for every component', async ({ page }) => {
  for (const name of ['Ciudad', 'Menú', 'Pantalla Completa Larga']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await expect(page.getByRole('dialog', { name: 'Buscar un médico' })).toBeVisible();

  // The colours are the insurer's own.
  const rules = { 'color-contrast': { enabled: false } };
  // By default the results of all frames meet in a second page, which takes several times as long. Here is one frame.
  const checker = new AxeBuilder({ page }).setLegacyMode().options({ rules, resultTypes: ['violations'] });
  const { violations } = await checker.analyze();
  expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([]);
});

test('the keyboard presses, ticks and chooses', async ({ page }) => {
  const box = page.getByRole('checkbox', { name: 'Llamada' }).first();
  await box.press('Space');
  await expect(box).toBeChecked();
  await box.press('Enter');
  await expect(box).not.toBeChecked();

  const plan = page.getByRole('radio', { name: 'Plan complementario' }).first();
  await plan.press('Space');
  await expect(plan).toBeChecked();

  await page.getByRole('button', { name: 'Ciudad', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Cali', exact: true }).press('Enter');
  await expect(page.getByRole('textbox', { name: 'Ciudad', exact: true })).toHaveValue('Cali');
});
