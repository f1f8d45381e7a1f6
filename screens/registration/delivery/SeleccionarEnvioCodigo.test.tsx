/*
 * Renders the choice of channel for a member who signs in with both contacts on record, then reads
 * the route in front to see which parameters the next or previous screen gets. Each case overrides
 * only the parameters it depends on. Offline state and dialling are simulated with spies.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import type { CodeDeliveryParams } from '@/app/session';
import { getMultipleValuesInAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';

import { SeleccionarEnvioCodigo } from './SeleccionarEnvioCodigo';

const document = { documentType: 'CC', documentNumber: '12' };
/**
 * The two flags appear at the top level and inside `data`. Both are true here, so a test can tell
 * that the screen has overwritten each copy.
 */
const params = {
  ...document,
  metodo: 'Login',
  eMail: 'a***@b.co',
  movil: '300*****01',
  password: 'cipher',
  methodContactMail: true,
  methodContactMovil: true,
  data: { ...document, methodContactMail: true, methodContactMovil: true },
  back: 'Login',
} satisfies CodeDeliveryParams;

const open = (changes?: Partial<CodeDeliveryParams>) =>
  renderScreen('SeleccionarEnvioCodigo', SeleccionarEnvioCodigo, { params: { ...params, ...changes } });
/**
 * The asynchronous `act` lets the work started by the press, such as the network check, go on
 * before the next step.
 */
const press = (role: 'button' | 'radio' | 'link', name: string) =>
  act(async () => void fireEvent.press(screen.getByRole(role, { name })));

// Without a tap the phone is preselected. The second case goes to e-mail and back, which shows
// that the last tap wins.
test.each([
  ['phone', []],
  ['phone', [params.eMail, params.movil]],
  ['e-mail', [params.eMail]],
])('the code is sent by %s after selecting %j', async (channel, choices) => {
  open();
  for (const contact of choices) await press('radio', contact);
  await press('button', 'CONTINUAR');
  const flags = { methodContactMovil: channel === 'phone', methodContactMail: channel === 'e-mail' };
  expect(routeInFront()).toEqual({
    name: 'IngresarCodigoConfirmacion',
    params: { ...params, ...flags, data: { ...document, ...flags } },
  });
  // Both contacts are stored, whichever channel was chosen.
  const stored = { verification_code_phone: params.movil, verification_code_email: params.eMail };
  expect(await getMultipleValuesInAsyncStorage(Object.keys(stored))).toEqual(stored);
});

test('if the member has no phone number on record, the code is sent by e-mail', async () => {
  // An empty number is falsy, so the choice starts at e-mail and no tap is needed.
  open({ movil: '' });
  await press('button', 'CONTINUAR');
  expect(routeInFront().params).toMatchObject({ methodContactMovil: false, methodContactMail: true });
});

test('offline, the screen stays open, and the member can retry', async () => {
  // The offline answer holds for one call only, so the second "CONTINUAR" gets through.
  jest.spyOn(network, 'isOnline').mockResolvedValueOnce(false);
  open();
  await press('button', 'CONTINUAR');
  expect(screen.getByText('El dispositivo no tiene conexión a internet')).toBeTruthy();
  await press('button', 'ACEPTAR');
  await press('button', 'CONTINUAR');
  expect(routeInFront().name).toBe('IngresarCodigoConfirmacion');
});

/**
 * The registration route uses other names for the same two document fields.
 */
const typed = { typeDocument: params.documentType, numeroDocumento: params.documentNumber };

// "Login" gets back the document type but not the number, whereas "Registro" gets both, together
// with the flow to resume.
test.each<[Partial<CodeDeliveryParams>, object]>([
  [{}, { name: 'Login', params: { typeDocument: 'CC' } }],
  [{ metodo: 'Registro', back: 'Registro' }, { name: 'Registro', params: { metodo: 'Registro', ...typed } }],
  [
    { metodo: 'OlvidarContrasena', back: 'Registro' },
    { name: 'Registro', params: { metodo: 'OlvidarContrasena', ...typed } },
  ],
])('with the params %j, the back button returns to the previous screen', (changes, next) => {
  open(changes);
  pressBack();
  expect(routeInFront()).toEqual(next);
});

test('the help message adds the dialling prefix to local phone numbers only', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  open();
  await press('button', 'Ayuda para ingresar a la oficina virtual');
  await press('link', '601 5550100');
  await press('link', '018000555010');
  // The space in the displayed "601 5550100" must not reach the dialler, and the 018000 number
  // stays as it is.
  expect(openURL.mock.calls).toEqual([['tel:6015550100'], ['tel:018000555010']]);
});
