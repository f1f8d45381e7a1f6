/*
 * Runs the whole start screen with fake timers and checks which screen ends up in front, which
 * texts are used and how often parameters are loaded. Storage is filled before `open`, since the
 * start reads it on mount. The server's answer and the saved file carry different titles, so a
 * test can tell which of them was used.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { ScreenDefaultProps } from '@/app/screen';
import { advanceTimers, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { clearAllAsyncStorage, getAllKeys, getStringFromAsyncStorage, parameter, setMultiValuesFromAsyncStorage } from '@/core/store';
import { files } from '@/platform/files';
import { keyValueStore } from '@/platform/keyValueStore';
import * as parameterService from '@/services/parameters';

import { OnBoarding } from './OnBoarding';

jest.mock('@/platform/biometryType', () => ({ biometryType: async () => 'FaceID' }));

const loadParameters = jest.spyOn(parameterService, 'loadParameters');
/**
 * "De hoy" marks text from the server. The saved file says "De ayer".
 */
const loaded = { parameters: { MSG_ONBOARDING1_TITLE: 'De hoy' }, isSaved: true };

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  // Advancing by 0 ms lets pending promises and their state updates finish before the test goes
  // on.
  await advanceTimers(0);
}

async function open(params?: { comeFrom: 'Ayuda' }) {
  renderScreen('OnBoarding', OnBoarding, { params });
  await advanceTimers(0);
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Removes the calls and answers of the previous test, so that the call counts below start at
  // zero.
  loadParameters.mockReset().mockResolvedValue(loaded);
  jest.spyOn(files, 'read').mockResolvedValue('{"MSG_ONBOARDING1_TITLE":"De ayer","MSG_ONBOARDING2_TITLE":""}');
  await clearAllAsyncStorage();
});

test('the first start shows the slides with the saved text, shortly after new parameters have loaded', async () => {
  await open();
  // 1199 ms and then 1 ms enclose the 1200 ms that `Start` waits before it shows the slides.
  await advanceTimers(1199);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await advanceTimers(1);
  expect(screen.getByRole('heading', { name: 'De ayer' })).toBeOnTheScreen();
  expect(screen.getByText('Tu plan', { includeHiddenElements: true })).toBeOnTheScreen();
  // Compares identity: the new parameters are already in use, although the slides still show the
  // old text.
  expect(ScreenDefaultProps.stringConstants).toBe(loaded.parameters);

  await press('SALTAR');
  expect(routeInFront()).toEqual({ name: 'Login', params: undefined });
  expect(await getStringFromAsyncStorage('KEY_HAS_ENTERED_BEFORE')).toBe('true');
  expect(await getStringFromAsyncStorage('is_biometry_touch')).toBe('false');
  // Still one call after leaving, because the start had already been prepared.
  expect(loadParameters).toHaveBeenCalledTimes(1);
});

test.each([
  ['could not be loaded', undefined, false],
  ['could not be saved', { ...loaded, isSaved: false }, true],
])('the slides appear immediately if the parameters %s', async (_case, answer, hasMessage) => {
  loadParameters.mockResolvedValue(answer);
  await open();
  expect(screen.getByRole('heading', { name: 'De ayer' })).toBeOnTheScreen();
  // A failed load passes silently. Only parameters that arrived but could not be saved give a
  // message.
  expect(screen.queryByText('Error Interno') !== null).toBe(hasMessage);
});

test('"Home" opens with the saved parameters, and only waits for the contracts', async () => {
  const lastTime = JSON.stringify(new Date());
  await setMultiValuesFromAsyncStorage({ persona: {}, contratosLogin: [], KEY_HAS_ENTERED_BEFORE: true, lastTime });
  // The promise runs its callback immediately, so this is set before the test uses it.
  let finishContracts!: () => void;
  const contracts = new Promise<void>((resolve) => (finishContracts = resolve));
  jest.spyOn(ObserverContracts, 'getStateContracts').mockReturnValue(contracts);
  await open();
  // Everything else has finished here, and the open promise alone holds the screen back.
  expect(routeInFront().name).toBe('OnBoarding');
  await act(async () => finishContracts());
  expect(routeInFront().name).toBe('Home');
  expect(ScreenDefaultProps.stringConstants).toMatchObject({ MSG_ONBOARDING1_TITLE: 'De ayer' });
  expect(parameter('MSG_ONBOARDING1_TITLE')).toBe('De ayer');
  expect(loadParameters).not.toHaveBeenCalled();
});

test('without saved parameters, the start waits for the server for at most 8 seconds', async () => {
  jest.spyOn(files, 'read').mockRejectedValue(new Error());
  // The answer takes 15 seconds, so the limit of 8 seconds has to end the wait.
  loadParameters.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 15000)));
  await setMultiValuesFromAsyncStorage({ KEY_HAS_ENTERED_BEFORE: true });
  await open();
  await advanceTimers(7999);
  expect(routeInFront().name).toBe('OnBoarding');
  await advanceTimers(1);
  expect(routeInFront().name).toBe('Login');
  // 8000 ms have passed already. Another 7000 ms let the late answer arrive within this test.
  await advanceTimers(7000);
});

test('if the storage cannot be read, the member can clear it, and leaving the slides completes the start', async () => {
  await setMultiValuesFromAsyncStorage({ persona: 'x' });
  // Fails only once, so the storage works again after the message.
  jest.spyOn(keyValueStore, 'getMany').mockRejectedValueOnce(new Error());
  await open();
  expect(screen.getByText('Error Interno')).toBeOnTheScreen();
  // Closing the message is what clears the storage.
  await press('CERRAR');
  expect(await getAllKeys()).toEqual([]);

  await press('SALTAR');
  // The single call comes from leaving the slides: the failed start never got as far as loading
  // parameters.
  expect([routeInFront().name, loadParameters.mock.calls.length]).toEqual(['Login', 1]);
});

test('the usage guide opens immediately, and leads back to "Ayuda" without changing the session', async () => {
  const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue(undefined);
  await setMultiValuesFromAsyncStorage({ user_id: '7' });
  await open({ comeFrom: 'Ayuda' });
  expect(screen.getByRole('heading', { name: 'Guía de uso' })).toBeOnTheScreen();
  // One report with the number 29, and no parameters loaded while the guide is open.
  expect([report.mock.calls, loadParameters.mock.calls]).toEqual([[[29]], []]);

  await press('SALTAR');
  expect(routeInFront()).toEqual({ name: 'Ayuda', params: undefined });
  expect(loadParameters).toHaveBeenCalledTimes(1);
  expect(await getStringFromAsyncStorage('user_id')).toBe('7');

  // Opens the guide a second time to check that the back button leads to the same screen as
  // "SALTAR".
  screen.unmount();
  await open({ comeFrom: 'Ayuda' });
  pressBack();
  expect(routeInFront().name).toBe('Ayuda');
});
