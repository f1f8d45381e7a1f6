/*
 * Walks one member through five areas of the drawer and expects a known text at the end of each.
 * The table gives the drawer entry, the presses and the text, and the loop returns to the home
 * page between rows.
 */
import { expect, test } from './fixtures';
import { button, expectRoute, openFromDrawer, openHome } from './steps';

/** An entry of the drawer, what is pressed from there on, and what is there once. */
const ways = [
  ['Certificados', ['Certificado de aportes o paz y salvo', /^Empleador/], 'PANADERIA EL TRIGAL SAS'],
  ['Autorizaciones', ['Consultar Autorización'], 'RADICADA'],
  ['Mi Afiliación', ['Consulta afiliación'], 'CENTRO MEDICO CHAPINERO'],
  ['Resultados médicos', ['Laboratorios'], 'LABORATORIO CLINICO'],
  ['Órdenes médicas', [/^CONSULTAR/], 'HEMOGRAMA IV AUTOMATIZADO'],
] as const;

test('who has one of everything finds it, though the insurer sends no list for it', async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304126' });
  for (const [area, steps, found] of ways) {
    await openFromDrawer(page, area);
    // `Certificados` needs two presses, the other areas one.
    for (const step of steps) await button(page, step).click();
    await expect(page.getByText(found).first()).toBeVisible();
    // Loading the root again closes whatever the last row left open.
    await page.goto('/');
    await expectRoute(page, 'Home');
  }
});
