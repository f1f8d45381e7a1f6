/*
 * Checks the invoice period, the request for an invoice, and the e-mail to the sales team. The
 * service call and the sending of mail are replaced, so the tests read the arguments that these
 * functions receive.
 */
import { callService } from '@/core/requests';
import * as mail from '@/services/notificationEmail';

import { consultarFactura, generarCorreo, getFechaInicioFinMes } from './servicioFacturaPremium';

// Just `callService` is replaced; the real `getFullParams` still builds the path that is checked
// below.
jest.mock('@/core/requests', () => ({ ...jest.requireActual('@/core/requests'), callService: jest.fn() }));

// The rows cover a period that starts in the previous year, the 29 days of February 2024, and a
// day 31 whose month three earlier is shorter.
test.each([
  ['2025-01-15', '01-10-2024', '31-01-2025'],
  ['2024-02-10', '01-11-2023', '29-02-2024'],
  ['2025-05-31', '01-02-2025', '31-05-2025'],
])('on %s, the invoice period is %s to %s', (day, ...period) => {
  // A time without a zone is read as local time, so the day stays the same in any time zone. A
  // bare date would be read as UTC and could fall on the day before.
  expect(getFechaInicioFinMes(new Date(`${day}T12:00:00`))).toEqual(period);
});

test('the request for an invoice has the contract and the period in its URL, and only the token in its headers', async () => {
  jest.mocked(callService).mockResolvedValue({ status: 500, dataBody: {} });
  const period = { fechainiperiodofactura: '01-10-2024', fechafinperiodofactura: '31-01-2025' };
  const callback = jest.fn();
  await consultarFactura({ producto: 31, codigoplan: '8', numcontrato: '80/5', ...period }, callback);
  // On a failure, the callback gets the status in place of a body.
  expect(callback.mock.calls).toEqual([[500, true]]);
  const { url, headers } = jest.mocked(callService).mock.lastCall![0];
  // The slash in "80/5" must be encoded, or it would split the path. The missing `numfactura`
  // appears as "null", which keeps its place among the segments.
  expect(url).toMatch(
    /\/vurn\/api\/afiliado\/mp\/v1.0\/factura\/producto\/31\/codigoplan\/8\/numcontrato\/80%2F5\/numfactura\/null\/fechainiperiodofactura\/01-10-2024\/fechafinperiodofactura\/31-01-2025\/$/,
  );
  expect(headers!('Bearer x')).toEqual({ Authorization: 'Bearer x' });
});

test.each([
  ['80500600', '<li>Tiene EPS activa: Si</li><li>Número del contrato: 80500600</li>'],
  [undefined, ''],
])('the e-mail to the sales team names the EPS contract if there is one: %s', async (contrato, lines) => {
  const send = jest.spyOn(mail, 'enviarCorreo').mockResolvedValue();
  const callback = jest.fn();
  // The name contains a placeholder and a tag on purpose: "*td" must survive instead of becoming
  // "CC", and "<b>" must be escaped.
  const request = {
    nombreCompleto: 'ANA *td <b>',
    tipoDocumento: 'CC',
    numeroDocumento: '123',
    deptoContract: 'ANTIOQUIA',
    cityContract: 'MEDELLIN',
    celular: '3005550199',
    correoElectronico: 'ana@arvelia.example',
    contrato,
  };
  await generarCorreo(request, callback);
  const [{ message, ...others }, handedOn] = send.mock.lastCall!;
  expect(handedOn).toBe(callback);
  expect(others).toEqual({
    subject: 'Conoce Premium nuevo usuario',
    certimail: 'CNC',
    mailTo: 'premium@arvelia.example',
  });
  expect(message).toContain('Nombres y Apellidos: ANA *td &lt;b&gt;</li><li>Tipo de documento: CC</li>');
  // Comparing the end of the message shows that without a contract nothing is left between the
  // address and the closing tag.
  expect(message.endsWith(`Correo electrónico: ana@arvelia.example</li>${lines}</ul>`)).toBe(true);
});
