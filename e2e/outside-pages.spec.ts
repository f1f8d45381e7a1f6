/*
 * Checks how the app deals with external pages: the back button must leave the appointments site
 * in one step, and pages that want a new window must stay in the current one. The first tests use
 * the app itself. The last needs no app: it serves small payment pages from invented hosts and
 * runs `openWindowsInPlace` in them.
 */
import { openWindowsInPlace } from '@/platform/pageWindows';

import { expect, rememberSignIn, test } from './fixtures';
import { expectRoute } from './steps';

for (const [route, isNew] of [
  ['Citas', 'false'],
  ['Citasnew', 'true'],
] as const) {
  test(`"${route}" shows the member's appointments, and the back button leaves the site from any of its pages`, async ({
    page,
    call,
    sandbox,
  }) => {
    sandbox.control.setParameter('MOSTRAR_OPCION_CITAS_NUEVO', isNew);
    await rememberSignIn(call);
    await page.goto('/');
    await expectRoute(page, 'Home');
    await page.getByRole('tab', { name: 'Citas' }).click();
    await expectRoute(page, route);
    const site = page.frameLocator('iframe:visible');
    await expect(site.getByText('1020304050')).toBeVisible();

    const entries = () => page.evaluate(() => history.length);
    const before = await entries();
    // Runs inside the frame, so `location` is that of the site and not of the app.
    await site.locator('body').evaluate(() => location.assign('/pages/portal'));
    await expect(site.getByRole('heading', { name: 'Portal de afiliados' })).toBeVisible();
    // The frame's own navigation explains one of the two new entries, and polling leaves time for
    // the other. Still, a single step back must reach "Home".
    await expect.poll(entries).toBe(before + 2);
    await page.goBack();
    await expectRoute(page, 'Home');
  });
}

test('on iOS, pages that would open in a new window replace the external page, and receive its form data', async ({
  page,
  context,
}) => {
  const form = '<form method="post" action="/bank"><input name="ref" value="77"><button>Pagar</button></form>';
  const pressing = (script: string) => `<button type="button" onclick="${script}">Pagar</button>`;
  // Each key is both a path and a way to open a window. `replace` changes only the first match, so
  // `target` lands in the form's opening tag. "frame" is the exception: its target is a frame that
  // exists, which must be used as it is.
  const pages: Record<string, string> = {
    form: form.replace('>', ' target="_blank">'),
    button: form.replace('<button', '<button formtarget="bank"'),
    script: form.replace('>', ' target="_blank" hidden>') + pressing('document.forms[0].submit()'),
    window: form.replace('>', ` onsubmit="this.target = 'bank'; window.open('', 'bank').focus()">`),
    later: pressing(`const bank = window.open(''); setTimeout(() => (bank.location = '/bank?ref=77'), 50)`),
    url: pressing(`window.open('/bank?ref=77').focus()`),
    frame: `${form.replace('>', ' target="check">')}<iframe name="check"></iframe>`,
  };
  // The function is sent to the browser as text and runs before the page's scripts, so it cannot
  // use anything else from its module.
  await context.addInitScript(openWindowsInPlace);
  await context.route(/^http:\/\/(payment|widget)\.test\//, (route) => {
    const { pathname, search } = new URL(route.request().url());
    const [, name = '', inFrame] = pathname.split('/');
    // "/form/frame" gives a frame that loads "/form" from the other host. "/bank" is no key, so it
    // answers with the data received: "Paid ref=77" from a posted form or from "?ref=77".
    const body = inFrame
      ? `<iframe src="http://widget.test/${name}"></iframe>`
      : (pages[name] ?? `Paid ${route.request().postData() ?? search.slice(1)}`);
    return route.fulfill({ contentType: 'text/html', body: `<!DOCTYPE html>${body}` });
  });

  const windows = context.pages().length;
  for (const name of Object.keys(pages)) {
    for (const inFrame of [false, true]) {
      await page.goto(`http://payment.test/${name}${inFrame ? '/frame' : ''}`);
      const content = inFrame ? page.frameLocator('iframe') : page;
      await content.getByRole('button').click();
      // Even from inside a frame, the result must replace the whole page, except for the form that
      // targets its own frame.
      const place = name === 'frame' ? content.frameLocator('iframe') : page;
      await expect(place.getByText('Paid ref=77'), `${name}, in a frame: ${inFrame}`).toBeVisible();
    }
  }
  expect(context.pages()).toHaveLength(windows);
});
