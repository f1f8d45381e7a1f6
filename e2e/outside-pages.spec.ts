import { expect, rememberSignIn, test } from './fixtures';
import { isAt } from './steps';

for (const [route, isNew] of [
  ['Citas', 'false'],
  ['Citasnew', 'true'],
] as const) {
  test(`"${route}" shows the member's own page, and the back button leaves it from any page there`, async ({
    page,
    call,
    sandbox,
  }) => {
    sandbox.control.setParameter('MOSTRAR_OPCION_CITAS_NUEVO', isNew);
    await rememberSignIn(call);
    await page.goto('/');
    await isAt(page, 'Home');
    await page.getByRole('tab', { name: 'Citas' }).click();
    await isAt(page, route);
    const site = page.frameLocator('iframe:visible');
    await expect(site.getByText('1020304050')).toBeVisible();

    const entries = () => page.evaluate(() => history.length);
    const before = await entries();
    await site.locator('body').evaluate(() => location.assign('/pages/portal'));
    await expect(site.getByRole('heading', { name: 'Portal de afiliados' })).toBeVisible();
    await expect.poll(entries).toBe(before + 2);
    await page.goBack();
    await isAt(page, 'Home');
  });
}
