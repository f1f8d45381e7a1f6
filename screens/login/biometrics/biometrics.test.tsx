/*
 * Tests the biometric hook through a small form, with a map in place of the phone's credential
 * store. `Form` publishes the latest hook result in `signIn`, the helpers open the form, turn the
 * switch, unlock or simulate a return to the app, and the tests then check the answer, the notice
 * and whether the password field is visible. Most cases run for both kinds of form, because the
 * two differ in whether the switch starts on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppState, Platform, Text } from 'react-native';

import { press } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, GlobalData } from '@/core/store';
import * as appState from '@/platform/appState';
import * as biometry from '@/platform/biometryType';
import { credentialStore } from '@/platform/credentials';
import { savePass } from '@/services/credentials';

import type { BiometricSignIn, BiometricSignInOptions, SignInFormKind } from './BiometricSignIn';
import { useBiometricSignIn } from './useBiometricSignIn';

/**
 * Jest moves `jest.mock` above the other code and lets its factory refer only to outside variables
 * whose names start with "mock".
 */
const mockEntries = new Map<string, string>();
jest.mock('@/platform/credentials', () => ({
  credentialStore: {
    has: jest.fn(async (name: string) => mockEntries.has(name)),
    read: jest.fn(async (name: string) => mockEntries.get(name) ?? null),
    write: jest.fn(async (name: string, { password }: { password: string }) => {
      // Keeps just the password under the entry's name, so `read` returns a plain string.
      mockEntries.set(name, password);
      return { service: name };
    }),
    remove: async (name: string) => mockEntries.delete(name),
  },
}));

const has = jest.mocked(credentialStore.has);
const read = jest.mocked(credentialStore.read);
/**
 * Gets its behaviour in `beforeEach`, where it is connected to the listener that the hook
 * registers.
 */
const notifyReturn = jest.fn<void, []>();

const member = { documentType: 'CC', documentNumber: '1020304050' };
const forms: SignInFormKind[] = ['login', 'returning'];
let signIn: BiometricSignIn;

function Form(options: Partial<BiometricSignInOptions>) {
  const current = useBiometricSignIn({ form: 'login', member, typedPassword: '', retry() {}, ...options });
  // Has no dependency list, so `signIn` is replaced after each render and a test never calls
  // functions of an outdated one.
  useEffect(() => {
    signIn = current;
  });
  // The text "Contraseña" stands in for the password field.
  return (
    <>
      {!current.hidesPassword && <Text>Contraseña</Text>}
      {current.controls}
    </>
  );
}

const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(0)));
/**
 * The pattern matches the labels for fingerprint and for face. The result is null while the switch
 * is hidden.
 */
const biometricSwitch = () => screen.queryByLabelText(/^Ingresar con/);
const turn = (isOn: boolean) => act(async () => void fireEvent(biometricSwitch()!, 'valueChange', isOn));
const returnToApp = () => act(async () => notifyReturn());
const asksForPassword = () => screen.queryByText('Contraseña') !== null;

async function open(options: Partial<BiometricSignInOptions> = {}) {
  render(<Form {...options} />);
  await settle();
}

/**
 * Saves a password before the form opens, so that the hook finds it. The "returning" form then
 * uses it straight away, while the "login" form needs the switch turned on first. The check at the
 * end makes sure that each test starts with the password field hidden.
 */
async function openArmed(form: SignInFormKind) {
  await savePass({ ...member, password: 'cipher' });
  await open({ form });
  if (form === 'login') await turn(true);
  expect(asksForPassword()).toBe(false);
}

async function unlock(milliseconds = 60_000) {
  let answer;
  await act(async () => {
    // Started but not awaited yet: with fake timers, an unlock that waits for its time limit would
    // never finish unless the clock is advanced first. The default of 60 seconds is long enough
    // for that limit to expire.
    const unlocked = signIn.authenticateWithBiometry();
    await jest.advanceTimersByTimeAsync(milliseconds);
    answer = await unlocked;
  });
  return answer;
}

beforeEach(async () => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  // The map, `GlobalData` and the storage outlive a test, so all three are emptied to keep a
  // stored password or switch from reaching the next one.
  mockEntries.clear();
  GlobalData.clear();
  await clearAllAsyncStorage();
  jest.spyOn(biometry, 'biometryType').mockResolvedValue('Fingerprint');
  jest.spyOn(appState, 'onAppState').mockImplementation((listener) => {
    // `true` means that the app is in front again.
    notifyReturn.mockImplementation(() => listener(true));
    return () => {};
  });
});
// Also restores `Platform.OS` where a test has replaced it.
afterEach(() => jest.restoreAllMocks());

describe.each(forms)('in the "%s" form', (form) => {
  const byPassword = 'INGRESA CON CONTRASEÑA';
  // Each pair holds the text by which a notice is recognised and the button that closes it.
  const attempts = [/Inténtalo de nuevo en 30 segundos/, byPassword] as const;
  const locked = [/Demasiados intentos fallidos/, byPassword] as const;
  const unread = ['No se puede verificar tu identidad. Ingresa con tu contraseña.', 'CERRAR'] as const;
  const wrongFinger = { code: '-25293', message: 'The user name or passphrase you entered is not correct.' };

  test.each([
    ['android', { message: 'code: 7, msg: Too many attempts.' }, attempts],
    ['android', { message: 'code: 9, msg: Too many attempts. Sensor disabled.' }, locked],
    ['android', { message: 'code: 3, msg: Timed out.' }, unread],
    ['android', 'silence', unread],
    ['ios', wrongFinger, attempts],
    ['ios', 'silence', unread],
  ] as const)('on %s, %j shows a notice, and then the password field', async (system, failure, [text, button]) => {
    // Replaced before the form is mounted, so the hook sees the same system from its first render.
    jest.replaceProperty(Platform, 'OS', system);
    await openArmed(form);
    // "silence" is a sensor that never answers. Only the time limit can end that unlock, and the
    // notice is then the same as for a failed reading.
    read.mockImplementationOnce(() => (failure === 'silence' ? new Promise(() => {}) : Promise.reject(failure)));
    expect(await unlock()).toEqual({ answer: 'TooManyAttempts' });
    expect(screen.getByText(text)).toBeTruthy();
    await press(button);
    expect(screen.queryByText(text)).toBeNull();
    expect(asksForPassword()).toBe(true);
  });

  test.each([
    ['android', 'code: 10, msg: Fingerprint operation cancelled by user.', 'TooManyAttempts'],
    ['android', 'code: 13, msg: cancelar', 'TooManyAttempts'],
    ['ios', 'User canceled the operation.', 'TooManyAttempts'],
    // These failures show no notice, because `signIn` handles them.
    ['android', 'Wrapped error: null', 'failed'],
    ['ios', 'Biometrics authentication failed', 'failed'],
  ] as const)('on %s, "%s" leaves the form unchanged', async (system, message, answer) => {
    jest.replaceProperty(Platform, 'OS', system);
    await openArmed(form);
    read.mockRejectedValueOnce(new Error(message));
    expect(await unlock()).toEqual({ answer });
    // A notice would bring a button with it, so no button means no notice. The switch doesn't
    // count as one.
    expect(screen.queryByRole('button')).toBeNull();
    expect(asksForPassword()).toBe(false);
  });

  test('the stored password is unlocked, and the password field returns once no password is stored', async () => {
    await openArmed(form);
    expect(await unlock()).toEqual({ answer: 'success', password: 'cipher' });
    // Empties the store between two unlocks, while the form still assumes that a password is
    // there.
    mockEntries.clear();
    expect(await unlock()).toEqual({ answer: 'Not Found' });
    expect(asksForPassword()).toBe(true);
  });

  test('the time limit for unlocking starts when the member returns to the app', async () => {
    await openArmed(form);
    AppState.currentState = 'background';
    // Answers after 90 seconds, later than the 60 seconds in which a silent sensor is given up. It
    // still succeeds, because the app is in the background the whole time. The last argument of
    // `setTimeout` is passed to `resolve`.
    read.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 90_000, 'cipher')));
    expect(await unlock(90_000)).toEqual({ answer: 'success', password: 'cipher' });
  });

  test('after the sensor was locked, the switch is hidden until the member returns to the app', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    await openArmed(form);
    read.mockRejectedValueOnce({ message: 'code: 9, msg: Too many attempts. Sensor disabled.' });
    await unlock();
    await press(byPassword);
    expect(biometricSwitch()).toBeNull();

    await returnToApp();
    expect(biometricSwitch()).toBeTruthy();
    // The "returning" form goes back to the stored password by itself, while the "login" form
    // keeps asking for the typed one.
    expect(asksForPassword()).toBe(form === 'login');
  });

  test('the password field is shown while the phone reports no biometrics', async () => {
    await openArmed(form);
    // Stays in force until it is replaced, so the phone has no biometrics when the form checks
    // again on the return.
    jest.mocked(biometry.biometryType).mockResolvedValue(null);
    await returnToApp();
    expect(asksForPassword()).toBe(true);

    jest.mocked(biometry.biometryType).mockResolvedValue('Fingerprint');
    await returnToApp();
    expect(asksForPassword()).toBe(false);
  });

  test('the password field appears once the member has denied Face ID', async () => {
    await openArmed(form);
    // Set after the form has opened with a fingerprint sensor, so the field can only appear if the
    // type is looked up again after the cancelled unlock.
    jest.mocked(biometry.biometryType).mockResolvedValue(null);
    read.mockRejectedValueOnce(new Error('User canceled the operation.'));
    await unlock();
    expect(asksForPassword()).toBe(true);
  });

  test('the stored password is removed after a fingerprint was added to the phone', async () => {
    await openArmed(form);
    // The entry is still in the map, but reading it gives nothing.
    read.mockResolvedValueOnce(null);
    await unlock();
    await press('CERRAR');
    // Turning the switch on again would hide the field if the entry still existed, so this shows
    // that it was removed.
    await turn(true);
    expect(asksForPassword()).toBe(true);
  });

  test('a stored password is removed after the insurer has refused it', async () => {
    await openArmed(form);
    await unlock();
    // Differs from the stored "cipher", so the entry has to stay. Only a refusal of the stored
    // password itself removes it.
    await act(() => signIn.passwordRefused('typed'));
    expect(mockEntries.size).toBe(1);
    await act(() => signIn.passwordRefused('cipher'));
    await returnToApp();
    expect([mockEntries.size, asksForPassword()]).toEqual([0, true]);
  });
});

// The "login" form asks only if both fields are empty, so either a number or a password is enough.
// The "returning" form already knows the document and asks whenever the password is empty. The
// switch turns on in all five cases.
test.each([
  ['login', '', '', true],
  ['login', '1020304050', '', false],
  ['login', '', 'Clave', false],
  ['returning', '1020304050', '', true],
  ['returning', '1020304050', 'Clave', false],
] as const)(
  'in the "%s" form with document "%s" and password "%s", turning the switch on asks for the missing data: %s',
  async (form, documentNumber, typedPassword, asks) => {
    await open({ form, member: { documentType: 'CC', documentNumber }, typedPassword });
    await turn(true);
    expect(screen.queryByText(/^Para activar el ingreso/) !== null).toBe(asks);
    if (asks) await press('CERRAR');
    expect(signIn.biometryData.active).toBe(true);
  },
);

test('a late result for one document does not affect another', async () => {
  await openArmed('login');
  // The same number with one more digit, as while the member is still typing.
  const other = { ...member, documentNumber: '10203040501' };
  let answerOther = (_isStored: boolean) => {};
  // Holds back the next lookup only, which is the one for the other document. Its answer is given
  // after the form has returned to the first document.
  has.mockImplementationOnce(() => new Promise((resolve) => (answerOther = resolve)));
  screen.rerender(<Form member={other} />);
  // While the lookup is open, the password field is shown.
  expect(asksForPassword()).toBe(true);

  screen.rerender(<Form />);
  await act(async () => answerOther(false));
  expect(asksForPassword()).toBe(false);
});

// Any type that is neither a fingerprint nor "TouchID" gets the label for faces, as "Iris" shows.
test.each([
  ['Fingerprint', 'Ingresar con huella'],
  ['TouchID', 'Ingresar con huella'],
  ['Face', 'Ingresar con reconocimiento facial'],
  ['FaceID', 'Ingresar con reconocimiento facial'],
  ['Iris', 'Ingresar con reconocimiento facial'],
])('with %s the card says "%s", and a press beside the switch turns it on', async (type, label) => {
  jest.mocked(biometry.biometryType).mockResolvedValue(type);
  await open();
  // The visible text is hidden from screen readers, so the query has to include hidden elements.
  // The press on it reaches the card around it.
  await act(async () => void fireEvent.press(screen.getByText(label, { includeHiddenElements: true })));
  expect(screen.getByLabelText(label).props.value).toBe(true);
  expect(await signIn.checkBiometryAvailability()).toBe(true);
});
