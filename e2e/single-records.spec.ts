/*
 * Opens five areas from the drawer for a member with a single record in each, and looks for a text
 * from that record.
 */
import { expect, test } from './fixtures';
import { button, expectRoute, openFromDrawer, openHome } from './steps';

/**
 * Each entry holds the drawer label, the buttons to press in order, and the text to find.
 */
const areas = [
  ['Certificados', ['Certificado de aportes o paz y salvo', /^Empleador/], 'PANADERIA EL TRIGAL SAS'],
  ['Autorizaciones', ['Consultar Autorización'], 'RADICADA'],
  ['Mi Afiliación', ['Consulta afiliación'], 'CENTRO MEDICO CHAPINERO'],
  ['Resultados médicos', ['Laboratorios'], 'LABORATORIO CLINICO'],
  ['Órdenes médicas', [/^CONSULTAR/], 'HEMOGRAMA IV AUTOMATIZADO'],
] as const;

test('single records are shown, although the insurer does not send them in a list', async ({ page, call }) => {
  await openHome(page, call, { documentNumber: '1020304126' });
  for (const [area, steps, found] of areas) {
    await openFromDrawer(page, area);
    for (const step of steps) await button(page, step).click();
    await expect(page.getByText(found).first()).toBeVisible();
    // Loading the start page again gives the next area the same starting point.
    await page.goto('/');
    await expectRoute(page, 'Home');
  }
});
