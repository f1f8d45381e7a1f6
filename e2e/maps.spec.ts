/*
 * Opens the map of a medical centre from "Home", once with Google's services and once without
 * them, and checks the route that each phone gets. The first test also compares where the markers
 * lie on the screen and what is handed to the phone's map app.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openHome } from './steps';

const CENTRE = 'CENTRO MEDICO CHAPINERO';

async function openMap(page: Page) {
  await page.getByRole('button', { name: /^Mi centro médico/ }).click();
  await button(page, 'VER MAPA').first().click();
}

/**
 * Measures once, without retrying, so the map must be drawn already. An invisible image has no
 * box, and the destructuring then throws.
 */
const middleOf = async (page: Page, name: string) => {
  const { x, y, width, height } = (await page.getByRole('img', { name, exact: true }).boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

test("a map shows the route to a place, and can open it in the phone's map app", async ({ page, call }) => {
  await openHome(page, call);
  await openMap(page);
  await expectRoute(page, 'Map');
  await button(page, 'Permitir').click();
  // Waits for a line such as "10,20 30,40" before the markers are measured.
  await expect(page.locator('polyline')).toHaveAttribute('points', /^\d.* \d/);
  // The medical centre is south of the member, and slightly to the west.
  const [member, place] = [await middleOf(page, 'Tu ubicación'), await middleOf(page, CENTRE)];
  // Screen coordinates grow downwards, so a place further south has the larger `y`.
  expect([place.x < member.x, place.y > member.y + 300]).toEqual([true, true]);

  await button(page, 'Cómo llegar').click();
  const handedOver = page.getByRole('dialog', { name: 'Tu teléfono abriría los mapas' });
  await expect(handedOver).toContainText(`geo:0,0?q=4.6405,-74.0652(${CENTRE})`);
  await button(handedOver, 'Cerrar').click();
  await page.goBack();
  await expectRoute(page, 'MiCentroMedicoYOdontologico');
});

test("a phone without Google's services uses another map", async ({ page, call }) => {
  await page.addInitScript(() => {
    // Has to be set before the first page loads. With the location denied, no "Permitir" step
    // follows.
    window.standInAnswers = { googleServices: 'missing', location: 'denied' };
  });
  await openHome(page, call);
  await openMap(page);
  await expectRoute(page, 'MapHMS');
  await expect(page.frameLocator('iframe:visible').getByAltText('4.6405, -74.0652')).toBeVisible();
  await button(page, 'Cerrar').click();
  await expectRoute(page, 'Home');
});
