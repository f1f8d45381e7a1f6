/*
 * Steps that the browser tests share, from opening a route to reading a PDF. Those that take
 * `call` prepare stored data or registrations without the user interface, while those that take
 * `page` act as a member would. Steps that change screens wait for the new route, so the next step
 * does not act on the old one.
 */
import type { BrowserContext, Locator, Page } from '@playwright/test';

import { type Call, carolina, expect, phoneRecord, rememberSignIn } from './fixtures';

export const PASSWORD = 'Clave*Segura1';
export const CODE = '123456';

/** Some accessible names also say what the button belongs to, so the visible text matches, too. */
export function button(page: Page | Locator, name: string | RegExp) {
  // For a regular expression, `exact` has no effect and the pattern alone decides.
  const buttons = page.getByRole('button', { name, exact: true });
  if (typeof name !== 'string') return buttons;
  // Escaping makes the name match literally: "D.C." becomes "D\.C\.", so its dots do not stand for
  // any character.
  const text = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return buttons.or(page.getByRole('button').filter({ hasText: new RegExp(`^${text}$`) }));
}

/**
 * The page title carries the name of the current route, and the check retries until it matches.
 */
export const expectRoute = (page: Page, route: string) => expect(page).toHaveTitle(route);

export async function expectLoginWithoutNotice(page: Page) {
  await expectRoute(page, 'Login');
  // This click fails if a message covers the field.
  await page.getByLabel('Contraseña', { exact: true }).click();
  // `toBeHidden` passes at once if a message has not appeared yet, so the click above has to come
  // first.
  await expect(page.getByText('inactividad')).toBeHidden();
}

export const skipSlides = (call: Call) => call('setStringFromAsyncStorage', 'KEY_HAS_ENTERED_BEFORE', 'true');

/**
 * Without `documentNumber`, the field keeps its content: a remembered member, or nothing.
 */
export async function signIn(page: Page, documentNumber?: string, password = PASSWORD) {
  if (documentNumber) await page.getByLabel('Número de documento').fill(documentNumber);
  await page.getByLabel('Contraseña', { exact: true }).fill(password);
  await button(page, 'INICIAR SESIÓN').click();
}

export async function openHome(page: Page, call: Call, member: Partial<typeof carolina> = {}) {
  // The sign-in is stored before the page loads, so the app starts at "Home". Fields of `member`
  // replace those of `carolina`.
  await rememberSignIn(call, 0, { ...carolina, ...member });
  await page.goto('/');
  await expectRoute(page, 'Home');
}

export async function openFromDrawer(page: Page, label: string, route?: string) {
  await button(page, 'Abrir menú').click();
  await button(page.getByRole('dialog', { name: 'Menú' }), label).click();
  if (route) await expectRoute(page, route);
}

export async function attach(page: Page, name: string, size = 1000) {
  await button(page, 'Adjuntar archivo').click();
  // Start waiting before the click that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Importar desde mis documentos').click();
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.alloc(size, 'a') });
  await expect(page.getByText(name)).toBeVisible();
}

export const answerFingerprintDialog = (page: Page, answer: string) =>
  button(page.getByRole('dialog', { name: 'Escanea tu huella' }), answer).click();

/**
 * The fingerprint answer is set on the page opened last, before `savePass` runs. It lives on
 * `window`, so loading the page again discards it.
 */
export async function storePassword(context: BrowserContext, call: Call, member: typeof carolina, password = PASSWORD) {
  await context
    .pages()
    .at(-1)!
    .evaluate(() => {
      window.standInAnswers = { biometrics: 'accepted' };
    });
  await call('savePass', { ...member, password: await call('encriptarContrasena', password) });
}

/** Members need no code on a registered phone. */
export async function registerPhone(call: Call, documentNumber: string) {
  const member = { documentType: 'CC', documentNumber };
  const phone = phoneRecord(member, await call('getUuidApp', member));
  const { response } = await call('registerSecureDevice', phone);
  // A failed registration stops the test here, not later at an unexpected request for a code.
  expect(response.responseCode).toBe(200);
}

export async function chooseChannel(page: Page, channel: 'celular' | 'correo electrónico' = 'celular') {
  await expectRoute(page, 'SeleccionarEnvioCodigo');
  // "celular" needs no click, as the screen is expected to have it selected already.
  if (channel !== 'celular') await page.getByRole('radio').last().click();
  await button(page, 'CONTINUAR').click();
  await expectRoute(page, 'IngresarCodigoConfirmacion');
}

export const codeField = (page: Page) => page.getByRole('textbox');

export async function enterCode(page: Page, confirm: string, code = CODE) {
  await codeField(page).fill(code);
  await button(page, confirm).click();
}

/** Before the app requests a code, it asks whether to register the phone. */
export async function declineDevice(page: Page) {
  await button(page, 'NO').click();
  await button(page, 'NO REGISTRAR').click();
}

/**
 * Fetches the address of the new tab from within `page`, before the tab is closed. The file is
 * decoded as text, so only uncompressed parts of a PDF can be searched.
 */
export async function readOpenedPdf(page: Page, open: () => Promise<void>): Promise<string> {
  const opened = page.waitForEvent('popup');
  await open();
  const tab = await opened;
  const text = await page.evaluate(async (url) => (await fetch(url)).text(), tab.url());
  await tab.close();
  return text;
}
