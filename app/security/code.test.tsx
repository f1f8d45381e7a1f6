/*
 * Tests the check of the code, the boxes with their text field, and the countdown. The form is
 * driven through its labelled field, and the results are read from `updateValue`, the boxes and
 * the field's value. The countdown runs on fake timers, which also replace the clock that
 * `Counter` reads.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { codeError, CodeVerificationForm, Counter } from '.';

// The length is checked before the content: "12a45" contains a letter, but with 5 characters it
// counts as incomplete.
test.each([
  ['', 'Campo requerido.'],
  ['12a45', 'Campo requerido.'],
  ['12a456', 'Ingresa solo números.'],
  ['012345', undefined],
])('the error for the code "%s" is %s', (code, error) => {
  expect(codeError(code)).toBe(error);
});

test('the boxes show and report typed, pasted and deleted digits, up to the number of boxes', () => {
  const updateValue = jest.fn();
  render(<CodeVerificationForm numberOfInputs={6} updateValue={updateValue} submit={() => {}} />);
  const texts = ['12', '1', '123 456\n', '1234567', '12345'];
  texts.forEach((text) => fireEvent.changeText(screen.getByLabelText('Código de confirmación'), text));

  expect(updateValue.mock.calls.flat()).toEqual(['12', '1', '123456', '123456', '12345']);
  // The boxes are `aria-hidden`, so the query has to include hidden elements. The last text was
  // "12345", which leaves the sixth box empty.
  const shown = [...'123456'].map((digit) => screen.queryByText(digit, { includeHiddenElements: true }) !== null);
  expect(shown).toEqual([true, true, true, true, true, false]);
});

test('the field keeps the spaces of a dictated code, and cuts a code that is too long', () => {
  render(<CodeVerificationForm numberOfInputs={6} updateValue={() => {}} submit={() => {}} />);
  const field = screen.getByLabelText('Código de confirmación');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, '123 456');
  expect(field).toHaveProp('value', '123 456');
  fireEvent.changeText(field, '123 4567');
  expect(field).toHaveProp('value', '123456');
});

describe('the countdown', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const end = jest.fn();
  const advanceSeconds = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const expectLeft = (seconds: number) => screen.getByText(`Solicítalo nuevamente en ${seconds} segundos`);

  test('ends once, and continues while the app is in the background', () => {
    render(<Counter disablePresentCode={end} />);
    expectLeft(60);
    advanceSeconds(10);
    expectLeft(50);
    // Moves the clock without running timers, as in the background. 10 seconds have passed, and
    // these 45 and the next tick make 56, which leaves 4.
    jest.setSystemTime(Date.now() + 45_000);
    advanceSeconds(1);
    expectLeft(4);
    expect(end).not.toHaveBeenCalled();
    // Goes well past the end, to show that the interval is cleared and `end` isn't called again.
    advanceSeconds(60);
    expectLeft(0);
    expect(end).toHaveBeenCalledTimes(1);
  });

  test('does not report its end after it is unmounted', () => {
    // The mock is shared, and the previous test has already called it.
    end.mockClear();
    render(<Counter disablePresentCode={end} />);
    advanceSeconds(35);
    screen.unmount();
    advanceSeconds(60);
    expect(end).not.toHaveBeenCalled();
  });
});
