/*
 * Tests one appointment screen under two routes: `Citas` builds the booking URL from stored data,
 * and `Citasnew` asks a service for it. The setup before each test describes a member for whom
 * both work, so a test changes only what it wants to fail. `open` renders a route and lets pending
 * work settle, and `pageUrl` then tells whether a booking page is shown. Later tests hold answers
 * back, to check what the screen does while it waits and after it has been left.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import { refreshParameters, ScreenDefaultProps, setStringConstants } from '@/app/screen';
import { advanceTimers, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as booking from '@/services/booking';
import * as parameterService from '@/services/parameters';
import { encriptarContrasena } from '@/services/passwordPolicy';

import { Citas } from './Citas';

// Leaves a plain element whose `source` the tests can read and whose `onError` they can call.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const isOnline = jest.spyOn(network, 'isOnline');
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();
const ask = jest.spyOn(booking, 'consultarUrlBukealaNew');
const loadParameters = jest.spyOn(parameterService, 'loadParameters');
/**
 * Called with a code alone, it gives an empty `data` array, which serves as the response without a
 * URL.
 */
const answer = (responseCode: number, ...data: object[]) => ({ response: { responseCode }, data });
const page = answer(200, { respBody: { customerUrl: 'https://booking.example/key' } });

/**
 * Undefined if there is no web view, so the tests also use it to check that no page is shown.
 */
const pageUrl = () => screen.UNSAFE_queryByType(WebView)?.props.source.uri;

async function open(route: 'Citas' | 'Citasnew') {
  renderScreen(route, Citas);
  await advanceTimers(0);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  loadParameters.mockResolvedValue(undefined);
  // The service reports through its callback, and false marks the answer as a success.
  ask.mockImplementation(async (_type, _number, callback) => callback(page, false));
  setStringConstants({ MOSTRAR_OPCION_CITAS: 'true', URL_SERVICE_CITAS_EPS: 'https://booking.example/eps/' });
  await setMultiValuesFromAsyncStorage({
    tipoDocumento: 'TI',
    identificacion: '0123',
    contratoSeleccionado: { menu: { citasMedicas: 1 } },
  });
});

test('"Citas" builds the URL of the booking page, and "Citasnew" requests it from the insurer', async () => {
  await open('Citas');
  // The document number keeps its leading zero, which it would lose if it were handled as a
  // number.
  expect(pageUrl()).toBe('https://booking.example/eps/findCustomer/external/8/0123/30');
  expect(ask).not.toHaveBeenCalled();

  screen.unmount();
  await open('Citasnew');
  expect(pageUrl()).toBe('https://booking.example/key');
  // Encrypts the plain values again for the comparison, which relies on equal input giving equal
  // output.
  expect(ask.mock.lastCall!.slice(0, 2)).toEqual(['TI', '0123'].map(encriptarContrasena));
  // Each opening is reported once, with the same number for both routes.
  expect(report.mock.calls).toEqual([[28], [28]]);
});

test("the screen waits for today's parameters, and requests them again after a failure", async () => {
  // Keeps the parameters from the setup, in which the page is switched on, before the next line
  // switches it off.
  const parameters = ScreenDefaultProps.stringConstants;
  setStringConstants({ MOSTRAR_OPCION_CITAS: 'false' });
  let fail = () => {};
  // The first request stays pending until `fail` is called, and an undefined result counts as a
  // failure. The second request delivers the parameters kept above.
  loadParameters.mockReturnValueOnce(new Promise((resolve) => (fail = () => resolve(undefined))));
  loadParameters.mockResolvedValueOnce({ parameters, isSaved: true });
  // Not awaited, because it cannot finish before `fail` runs.
  void refreshParameters();
  await open('Citas');
  // While the request is pending, the screen shows no page and starts no second request.
  expect([pageUrl(), loadParameters.mock.calls.length]).toEqual([undefined, 1]);
  await act(async () => fail());
  // The page was switched off until the second request succeeded, so a URL here means that the new
  // parameters were used.
  expect(pageUrl()).toContain('https://booking.example/eps/');
});

const switchedOff = () => setStringConstants({ MOSTRAR_OPCION_CITAS: 'false' });
const withoutPermission = () => setMultiValuesFromAsyncStorage({ contratoSeleccionado: {} });
const withUnknownType = () => setMultiValuesFromAsyncStorage({ tipoDocumento: 'XX' });
const offline = () => isOnline.mockResolvedValue(false);
/**
 * Returns a function, so the answer is installed when its case runs and not while the table is
 * built.
 */
const answered = (body: unknown, isError: boolean) => () =>
  ask.mockImplementation(async (_type, _number, callback) => callback(body, isError));

// Rows with several causes fix the order of the checks, because the message belongs to the first
// one that fails. The switch comes before the permission, and the permission before the network.
test.each([
  ['switched off', [switchedOff, withoutPermission, offline], 'Citas', /fuera de servicio/],
  ['without permission', [withoutPermission, offline], 'Citasnew', /no tiene permisos/],
  ['offline', [offline], 'Citasnew', /No hay conexión/],
  ['a document type without a code', [withUnknownType], 'Citas', /inconvenientes/],
  ['a failed request', [answered(null, true)], 'Citasnew', /inconvenientes/],
  ['an error response', [answered({ ...page, response: { responseCode: 500 } }, false)], 'Citasnew', /inconvenientes/],
  ['a response without a URL', [answered(answer(200), false)], 'Citasnew', /inconvenientes/],
] as const)('%s: a message leads to "Home"', async (_case, causes, route, text) => {
  // Awaited one by one, because some causes write to storage.
  for (const cause of causes) await cause();
  await open(route);
  expect(screen.getByText(text)).toBeTruthy();
  // The visit is reported although no page opens.
  expect([pageUrl(), report.mock.calls.length]).toEqual([undefined, 1]);
  // In these rows a check fails before the booking service would be asked.
  if (causes.length > 1 || causes[0] === offline) expect(ask).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'CERRAR' }));
  // Closing the message does not navigate at once; the route changes after the delay below.
  expect(routeInFront().name).toBe(route);
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});

test('if the page does not load, a message replaces it, and the back button leads to "Home"', async () => {
  // On Android the route is expected to change as soon as the message closes, so no timer is
  // advanced here.
  jest.replaceProperty(Platform, 'OS', 'android');
  await open('Citas');
  act(() => screen.UNSAFE_getByType(WebView).props.onError({ nativeEvent: {}, preventDefault() {} }));
  // `requestClose` is the event that a modal receives for the Android back button.
  fireEvent(screen.getByText(/inconvenientes/), 'requestClose');
  expect(routeInFront().name).toBe('Home');
});

test('a failure is ignored after the member has left the screen', async () => {
  let answerLate = () => {};
  // Holds the answer back: the callback runs only when the test calls `answerLate`.
  ask.mockImplementation((_type, _number, callback) => new Promise((resolve) => {
    answerLate = () => resolve(callback(null, true));
  }));
  await open('Citasnew');
  pressBack();
  expect(routeInFront().name).toBe('Home');
  // The failure arrives after the screen has been left, so a message now would appear over "Home".
  await act(async () => answerLate());
  expect(screen.queryByText(/inconvenientes/)).toBeNull();
});
