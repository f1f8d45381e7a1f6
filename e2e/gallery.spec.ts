/*
 * Tests the design system's components on a gallery page, apart from the app's screens. The page
 * is bundled before each test and served by the browser's route handler under the app's address,
 * so the route must be in place before the page is opened. One test runs an accessibility scan,
 * the other uses the keyboard.
 */
import AxeBuilder from '@axe-core/playwright';

import { bundlePage } from '@/tools/bundlePage';

import { expect, test } from './fixtures';

test.beforeEach(async ({ page }) => {
  const body = await bundlePage('Gallery', "import './design-system/gallery';");
  await page.route('**/gallery', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/gallery');
});

test('every component has a role, a name and a state for screen readers', async ({ page }) => {
  // The scan sees what is in the page at that moment, so these are opened first to include their
  // contents.
  for (const name of ['Ciudad', 'Menú', 'Pantalla Completa Larga']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await expect(page.getByRole('dialog', { name: 'Buscar un médico' })).toBeVisible();

  // The insurer's colours are fixed, so their contrast is not checked.
  const rules = { 'color-contrast': { enabled: false } };
  // Legacy mode is several times as fast. It skips iframes from other origins, but this page has none.
  const checker = new AxeBuilder({ page }).setLegacyMode().options({ rules, resultTypes: ['violations'] });
  const { violations } = await checker.analyze();
  // Keeping the rule and the HTML of each element makes a failed comparison show what to correct.
  expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([]);
});

test('buttons, checkboxes, radio buttons and lists work with the keyboard', async ({ page }) => {
  const box = page.getByRole('checkbox', { name: 'Llamada' }).first();
  // Space ticks the box and Enter clears it, so both keys have to toggle it.
  await box.press('Space');
  await expect(box).toBeChecked();
  await box.press('Enter');
  await expect(box).not.toBeChecked();

  const plan = page.getByRole('radio', { name: 'Plan complementario' }).first();
  await plan.press('Space');
  await expect(plan).toBeChecked();

  await page.getByRole('button', { name: 'Ciudad', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Cali', exact: true }).press('Enter');
  // A button and a text box share the name 'Ciudad'. The role tells them apart, and the text box
  // holds the chosen value.
  await expect(page.getByRole('textbox', { name: 'Ciudad', exact: true })).toHaveValue('Cali');
});
