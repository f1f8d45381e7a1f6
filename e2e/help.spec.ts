/*
 * Visits the help section and the screens around it: questions by topic, videos, contact channels,
 * regulations, settings and the usage guide. The tests start from Home and mostly move through the
 * drawer. Several checks concern what can be reached or seen, not just what exists, so they depend
 * on focus, scroll position and window size.
 */
import { expect, test } from './fixtures';
import { button, expectRoute, openFromDrawer, openHome } from './steps';

test("questions are grouped by topic, and only the selected topic's questions can be reached", async ({
  page,
  call,
}) => {
  await openHome(page, call);
  await openFromDrawer(page, 'Ayuda', 'Ayuda');
  await button(page, 'Preguntas frecuentes').click();

  const topic = (name: string) => page.getByRole('tab', { name });
  const question = (name: string) => page.getByRole('button', { name });
  await question('¿A quién puedo afiliar').click();
  await expect(page.getByText('A tu cónyuge')).toBeVisible();
  // Opening a second question has to close the first.
  await question('¿Dónde consulto').click();
  await expect(page.getByText('A tu cónyuge')).toBeHidden();
  // getByRole skips elements that are hidden from screen readers, so a count of 0 means that the
  // other topic's question can't be reached, even if it is in the page.
  await expect(question('¿Cómo obtengo')).toHaveCount(0);

  await topic('Certificados').click();
  await expect(question('¿Cómo obtengo')).toBeInViewport({ ratio: 1 });
  await expect(topic('Certificados')).toHaveAttribute('aria-selected', 'true');
  await expect(topic('Certificados')).toBeInViewport({ ratio: 1 });
  await topic('Certificados').focus();
  // One Tab has to lead from the selected topic to its first question, past the other topics and
  // their questions.
  await page.keyboard.press('Tab');
  await expect(question('¿Cómo obtengo')).toBeFocused();

  // The wheel acts on whatever is under the mouse, so the pointer is placed over the questions
  // first. Scrolling left goes back one topic, and the selected tab has to follow.
  await question('¿Cómo obtengo').hover();
  await page.mouse.wheel(-400, 0);
  await expect(topic('Autorizaciones')).toHaveAttribute('aria-selected', 'true');
  await question('¿Cuánto tarda').click();
  await expect(page.getByText('Dos días hábiles')).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'Ayuda');
});

test("a video's player loads when it scrolls into view", async ({ page, call }) => {
  // The low window keeps the last video out of view, so its player must not exist until the page
  // is scrolled.
  await page.setViewportSize({ width: 360, height: 480 });
  await openHome(page, call);
  await openFromDrawer(page, 'Ayuda', 'Ayuda');
  await button(page, 'Videos tutoriales').click();
  // Looks for text inside the frame, which shows that the player has loaded and not just that an
  // iframe was added.
  const player = (title: string) => page.frameLocator(`iframe[title="${title}"]`).getByText('Aquí se reproduce');
  await expect(player('Cómo registrarte en la aplicación')).toBeVisible();
  await expect(page.getByTitle('Cómo descargar tus certificados')).toHaveCount(0);
  await page.getByText('Cómo solicitar una autorización').hover();
  await page.mouse.wheel(0, 2000);
  await expect(player('Cómo descargar tus certificados')).toBeVisible();
});

test('contact channels, regulations and settings can be opened', async ({ page, call, context }) => {
  await openHome(page, call);
  await openFromDrawer(page, 'Ayuda', 'Ayuda');
  await button(page, 'Contáctanos').click();
  for (const number of ['(+57) 3005550100', '#555', '6015550100', '018000555010']) {
    await expect(page.getByRole('link', { name: number })).toBeVisible();
  }
  // Listen before the click, or the chat window could open unnoticed.
  const chat = page.waitForEvent('popup');
  await page.getByRole('link', { name: '(+57)' }).click();
  await expect((await chat).getByText('Un asesor te responderá')).toBeVisible();
  await button(page, 'Cerrar').click();

  await openFromDrawer(page, 'Normatividad', 'InicioNormatividad');
  const policy = context.waitForEvent('page');
  await button(page, 'Políticas Protección Datos').click();
  expect((await policy).url()).toContain('data-policy.pdf');

  await openFromDrawer(page, 'Configuracion App', 'Configuracion');
  await button(page, 'Información App').click();
  await expect(page.getByText(/^Versión: \d/)).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'Configuracion');
});

test('the usage guide returns to the help, and the member stays signed in', async ({ page, call }) => {
  await openHome(page, call);
  await openFromDrawer(page, 'Ayuda', 'Ayuda');
  // Compares the names of the stored entries, not their values.
  const stored = () => page.evaluate(() => Object.keys(localStorage).sort());
  const before = await stored();
  await button(page, 'Guía de uso').click();
  await expect(page.getByRole('heading', { name: 'Guía de uso' })).toBeVisible();
  await button(page, 'SALTAR').click();
  await expectRoute(page, 'Ayuda');
  // The guide may add entries, but must not remove one that was there before. Losing the session's
  // entries would sign the member out.
  expect(await stored()).toEqual(expect.arrayContaining(before));
  await page.getByRole('tab', { name: 'Mis Datos' }).click();
  await expectRoute(page, 'MisDatos');
  await openFromDrawer(page, 'Plan premium', 'PlanPremium');
  await expect(button(page, 'Pagar factura')).toBeVisible();
});
