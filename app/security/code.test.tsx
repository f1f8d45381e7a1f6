import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { codeError, CodeVerificationForm, Counter } from '.';

test.each([
  ['', 'Campo requerido.'],
  ['12a45', 'Campo requerido.'],
  ['12a456', 'Ingresa solo números.'],
  ['012345', undefined],
])('the code "%s" is answered with %s', (code, error) => {
  expect(codeError(code)).toBe(error);
});

test('the boxes show and report what is typed, pasted and erased, up to their number', () => {
  const updateValue = jest.fn();
  render(<CodeVerificationForm numberOfInputs={6} updateValue={updateValue} submit={() => {}} />);
  const texts = ['12', '1', '123 456\n', '1234567', '12345'];
  texts.forEach((text) => fireEvent.changeText(screen.getByLabelText('Código de confirmación'), text));

  expect(updateValue.mock.calls.flat()).toEqual(['12', '1', '123456', '123456', '12345']);
  const shown = [...'123456'].map((digit) => screen.queryByText(digit, { includeHiddenElements: true }) !== null);
  expect(shown).toEqual([true, true, true, true, true, false]);
});

test('a code that is dictated in groups stays in the field as it came, and one that is too long is cut', () => {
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

  test('ends once, and goes on while the app rests in the background', () => {
    render(<Counter disablePresentCode={end} />);
    expectLeft(60);
    advanceSeconds(10);
    expectLeft(50);
    jest.setSystemTime(Date.now() + 45_000);
    advanceSeconds(1);
    expectLeft(4);
    expect(end).not.toHaveBeenCalled();
    advanceSeconds(60);
    expectLeft(0);
    expect(end).toHaveBeenCalledTimes(1);
  });

  test('tells nobody once it has left the screen', () => {
    end.mockClear();
    render(<Counter disablePresentCode={end} />);
    advanceSeconds(35);
    screen.unmount();
    advanceSeconds(60);
    expect(end).not.toHaveBeenCalled();
  });
});
