/*
 * Runs the invoice screen with replaced network, invoice, document viewer and analytics functions.
 * A test picks the answers of these, opens the screen, presses the download button of the second
 * contract, and checks the message, the request and the reported event. The store holds a
 * signed-in member before each test, as the screen otherwise leads to "Login".
 */
import { act, screen } from '@testing-library/react-native';

import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { FirebaseEventLogger } from '@/core/analytics';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as documents from '@/services/documents';

import * as invoices from '../servicioFacturaPremium';
import { ConsultarFactura } from './ConsultarFactura';

const isOnline = jest.spyOn(network, 'isOnline');
const ask = jest.spyOn(invoices, 'consultarFactura');
const show = jest.spyOn(documents, 'mostrarArchivoBase64');
/**
 * Resolves without sending an event, so the tests can read what would be reported.
 */
const trace = jest.spyOn(FirebaseEventLogger, 'reportarEventoConsultarFactura').mockResolvedValue();

const plan = (numContrato: string, nombrePlan: string) => ({ producto: 31, codigoPlan: '8', numContrato, nombrePlan });
/**
 * The second contract has both plan fields. `planOf` prefers `informacionBasicaContrato`, so its
 * card shows number 3 and "Plan Premium", not number 2 and "OTRO".
 */
const contratosPremium = [
  { caratula: plan('1', 'PLAN CLASICO') },
  { caratula: plan('2', 'OTRO'), informacionBasicaContrato: plan('3', 'PLAN PREMIUM') },
];

async function open() {
  renderScreen('ConsultarFactura', ConsultarFactura, { params: { contratosPremium } });
  // Lets the promises started on mount settle, such as the reading of the signed-in member.
  await advanceTimers(0);
}
const download = () => press('Descargar, Plan Premium, Contrato No. 3');

beforeEach(async () => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the mock implementations, so a test has to set those it
  // depends on.
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  const persona = { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '123' } };
  await setMultiValuesFromAsyncStorage({ persona, tipoDocumento: 'CC', identificacion: '123' });
});

/**
 * Returns a function, so that a row of the table can describe an answer that is put in place when
 * its test runs.
 */
const answered = (body: unknown, isError = false) => () =>
  ask.mockImplementation(async (_query, callback) => callback(body, isError));
/**
 * The viewer reports its result through a callback, and `error` decides whether the document
 * counts as shown.
 */
const shown = (error: boolean) => () =>
  show.mockImplementation(async (_document, _name, callback) => callback({ error, message: '' }));
const invoice = { factura: { archivo: 'JVBERi0=' } };
const refused = 'El servicio de consultar factura falló';

test.each([
  ['an error response', [answered(500, true)], refused],
  ['a response without an invoice', [answered({})], refused],
  ['an invoice without its document', [answered({ factura: { archivo: '' } })], refused],
  ['a document that the phone cannot show', [answered(invoice), shown(true)], 'Ocurrió un nerror al descargar la factura en PDF'],
])('%s shows a message, is reported when the member closes it, and can be retried', async (_case, causes, descripcion) => {
  // A row can need two causes: the viewer can fail just after the invoice has arrived.
  for (const cause of causes) cause();
  await open();
  await download();
  expect(screen.getByText('Error Interno')).toBeTruthy();
  // The failure is reported when the message is closed, not when it appears.
  expect(trace).not.toHaveBeenCalled();
  await press('CERRAR');
  // The stored identification "123" is expected as a number in the event.
  const member = { usuario: 123, identificacion: 123, tipoIdentificacion: 'CC', numeroContrato: '3' };
  expect(trace).toHaveBeenLastCalledWith(expect.objectContaining({ ...member, descripcion, fueExitosa: false }));

  // The same screen now gets good answers, which proves that a failure doesn't block a second
  // download.
  answered(invoice)();
  shown(false)();
  await download();
  expect(screen.queryByText('Error Interno')).toBeNull();
  expect(show).toHaveBeenLastCalledWith('JVBERi0=', 'factura-3', expect.anything());
  expect(trace).toHaveBeenLastCalledWith(expect.objectContaining({ ...member, fueExitosa: true }));
});

test('no invoice is requested offline', async () => {
  isOnline.mockResolvedValue(false);
  await open();
  await download();
  expect(screen.getByText(/No hay conexión/)).toBeTruthy();
  // The connection is checked before the request, so the service must not be called at all.
  expect(ask).not.toHaveBeenCalled();
});

test('the back button leads to "PlanPremium", and without a signed-in member, "Login" opens', async () => {
  await open();
  pressBack();
  expect(routeInFront().name).toBe('PlanPremium');
  screen.unmount();
  // `act` covers the updates that emptying the store can cause. The screen is unmounted before, so
  // the second `open` starts without a member.
  await act(clearAllAsyncStorage);
  await open();
  expect(routeInFront().name).toBe('Login');
});
