/*
 * Tests three security dialogs through their buttons and texts: the wait before another biometric
 * attempt, the retry after a password could not be stored, and the two checkboxes for registering
 * a phone. Fake timers drive the countdown and the pauses between taps. Parameters and stored
 * choices live in `GlobalData`, outside the rendered components.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalData } from '@/core/store';

import { press } from '../screen/renderScreen';
import { RegisterDeviceSecureModal, TooManyAttemptsTryAgainModal, VerifyIdentityModal } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const button = (name: string) => screen.getByRole('button', { name });

describe('the wait after too many attempts', () => {
  const open = async (seconds: string) => {
    // Has to come before `render`, because the dialog reads the number of seconds while it
    // renders.
    GlobalData.addStringConstants({ SECONDS_COUNTER_FAILED_BIOMETRICS: seconds });
    render(<TooManyAttemptsTryAgainModal visible />);
    // Lets pending promises settle inside `act` before the first check.
    await act(async () => {});
  };
  const advanceSeconds = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  test('is counted down on the button, which is enabled at the end', async () => {
    await open('3');
    // The first label is a fixed text, so it says 30 although 3 seconds are set. The first two
    // ticks leave 2 and 1, and the third enables the button.
    const labels = ['VUELVE A INTENTARLO EN 30 SEG', 'VUELVE A INTENTARLO EN 2 SEG', 'VUELVE A INTENTARLO EN 1 SEG'];
    for (const label of labels) {
      expect(button(label)).toBeDisabled();
      advanceSeconds(1);
    }
    expect(button('VUELVE A INTENTARLO')).toBeEnabled();
  });

  // Zero and a text that is not a number fall back to 30. -3 is kept, but the first tick already
  // ends the countdown.
  test.each([
    ['0', 30],
    ['treinta', 30],
    ['-3', 1],
  ])('with SECONDS_COUNTER_FAILED_BIOMETRICS = "%s", takes %i seconds', async (parameter, seconds) => {
    await open(parameter);
    // A wait of one second never shows "EN 1 SEG", because the fixed text is followed directly by
    // the enabled button.
    if (seconds > 1) {
      advanceSeconds(seconds - 1);
      expect(button('VUELVE A INTENTARLO EN 1 SEG')).toBeDisabled();
    }
    advanceSeconds(1);
    expect(button('VUELVE A INTENTARLO')).toBeEnabled();
  });
});

test('the member can try again if the password could not be stored, or cancel', async () => {
  const refused = new Error('refused');
  // Two refusals and a success, one for each time the member allows it. Cancelling in the second
  // dialog must not add a fourth call.
  const save = jest.fn().mockRejectedValueOnce(refused).mockRejectedValueOnce(refused).mockResolvedValueOnce(undefined);
  render(<VerifyIdentityModal visible handleSaveBiometrics={save} />);

  for (let attempt = 0; attempt < 2; attempt += 1) {
    await press('PERMITIR');
    expect(screen.getByText('Identidad no verificada')).toBeVisible();
    await press('CERRAR');
  }
  await press('PERMITIR');
  expect(screen.getByText('¡Activación exitosa!')).toBeVisible();
  await press('CERRAR');
  // After the success notice is closed, `step` is 'closed' and nothing is rendered.
  expect(screen.toJSON()).toBeNull();

  render(<VerifyIdentityModal visible handleSaveBiometrics={save} />);
  await press('CANCELAR');
  expect(screen.getByText('Activación cancelada')).toBeVisible();
  expect(save).toHaveBeenCalledTimes(3);
});

test('a phone is only registered if the terms are accepted, and the choice not to be asked again is stored', async () => {
  const allow = jest.fn();
  render(<RegisterDeviceSecureModal visible handleAllow={allow} />);
  const tick = (name: string) => {
    const box = screen.getByRole('checkbox', { name });
    fireEvent.press(box);
    // The second half of a double tap.
    fireEvent.press(box);
    // Without this pause, the next tick could count as part of the same double tap.
    jest.advanceTimersByTime(400);
  };

  // Of the three presses of this button, only the second comes while the terms are accepted. The
  // first is before the box is ticked, and the third after it is cleared again.
  await press('SI');
  tick('Aceptar Términos y Condiciones');
  await press('SI');
  tick('Aceptar Términos y Condiciones');
  await press('SI');
  expect(allow).toHaveBeenCalledTimes(1);

  // The box starts unchecked, so the first and third toggles store 'active' and the second stores
  // 'inactive'. If the double tap counted twice, each answer would be 'inactive'.
  const answers = [1, 2, 3].map(() => {
    tick('No volver a preguntar en este dispositivo');
    return GlobalData.getItem('dontAskAgain');
  });
  expect(answers).toEqual(['active', 'inactive', 'active']);
});
