/*
 * Tests the help screens in a route harness, with the network check, the list service and link
 * opening under the control of spies. `answer` decides what the list service delivers. Timers are
 * fake, so a test has to advance them before it can see loaded content or the navigation that
 * follows a closed message.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { setStringConstants } from '@/app/screen';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import * as links from '@/platform/links';
import * as network from '@/platform/network';
import * as lists from '@/services/dynamicLists';

import { Contactanos } from './contact/Contactanos';
import { InicioNormatividad } from './InicioNormatividad';
import { PreguntasFrecuentes } from './questions/PreguntasFrecuentes';
import { VideoTutoriales } from './videos/VideoTutoriales';

// Puts a plain element name in place of the native web view, so that screens can render in Jest.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const isOnline = jest.spyOn(network, 'isOnline');
const loadList = jest.spyOn(lists, 'getDynamicListData');
const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);

/**
 * Delivers its result through the callback, as the list service does. The implementation stays in
 * force until another one replaces it.
 */
const answer = (body: unknown, isError = false) =>
  loadList.mockImplementation(async (_name, callback) => callback(body, isError));

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets recorded calls but keeps implementations, so the online default has to be set again
  // after a test that went offline.
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  setStringConstants({});
});

test.each([
  ['offline', () => isOnline.mockResolvedValue(false)],
  ['after an error', () => answer(null, true)],
  ['without a list', () => answer({ otra: [] })],
])('the questions screen returns to "Ayuda" %s', async (_case, cause) => {
  cause();
  renderScreen('PreguntasFrecuentes', PreguntasFrecuentes);
  await advanceTimers(0);
  await press('CERRAR');
  // Leaving the screen follows the closed message with a delay, which this step covers.
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Ayuda');
});

test('a topic without questions, or an empty list of topics, is not an error', async () => {
  // This topic has no `pregunta` at all, so the screen has to cope with a missing list as well as
  // an empty one.
  answer({ PreguntasFrecuentes: [{ categoria: 'Citas' }] });
  renderScreen('PreguntasFrecuentes', PreguntasFrecuentes);
  await advanceTimers(0);
  expect(screen.getByRole('tab', { name: 'Citas' })).toBeSelected();

  screen.unmount();
  answer({ PreguntasFrecuentes: [] });
  renderScreen('PreguntasFrecuentes', PreguntasFrecuentes);
  await advanceTimers(0);
  expect(screen.getByText('Temas')).toBeTruthy();
});

test('the video screen stays open if its list fails to load', async () => {
  answer(null, true);
  renderScreen('VideoTutoriales', VideoTutoriales);
  await advanceTimers(0);
  await press('CERRAR');
  // Gives a mistaken navigation time to happen before the route is checked.
  await advanceTimers(400);
  expect(routeInFront().name).toBe('VideoTutoriales');
  expect(screen.getByText('Selecciona el video de tu interes')).toBeTruthy();
});

test.each([
  ['android', 'tel:%23555'],
  ['ios', 'telprompt:%23555'],
] as const)('each contact channel opens its link on %s', async (system, shortCode) => {
  jest.replaceProperty(Platform, 'OS', system);
  setStringConstants({ TXT_CONTACTANOS_CELULAR: '555', TXT_CONTACTANOS_WHATSAPP: '573001234567' });
  renderScreen('Contactanos', Contactanos);
  // Presses the links in screen order, which fixes the order of the recorded calls: the chat, the
  // short code, then the two lines.
  await act(async () => screen.getAllByRole('link').forEach((link) => fireEvent.press(link)));
  // Flattening turns the calls into one list of arguments. An extra argument in a later call would
  // therefore fail the comparison below.
  const [chat, ...calls] = openUrl.mock.calls.flat();
  expect(chat).toMatch(/\/573001234567\?text=hola$/);
  // The numbers of the two lines are defaults, because this test sets only the chat and the short
  // code.
  expect(calls).toEqual([shortCode, 'tel:6015550100', 'tel:018000555010']);
  expect(screen.getByText('Llamada desde celular')).toBeTruthy();
});

test('a channel without a number is left out', () => {
  renderScreen('Contactanos', Contactanos);
  // The short code has no default, so three of the four channels remain.
  expect(screen.getAllByRole('link')).toHaveLength(3);
  expect(screen.queryByText('Llamada desde celular')).toBeNull();
});

test('the legal documents are hidden offline', async () => {
  isOnline.mockResolvedValue(false);
  renderScreen('InicioNormatividad', InicioNormatividad);
  await advanceTimers(0);
  await press('CERRAR');
  expect(screen.queryByText('Políticas Protección Datos')).toBeNull();
  expect(screen.queryByRole('img', { name: /Supersalud/ })).toBeNull();
});
