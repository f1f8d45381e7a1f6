/*
 * Tests how the counter treats its limits, both when it reaches one and when it starts beyond one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { IncrementalInput } from './IncrementalInput';

const button = (name: string) => screen.getByRole('button', { name });

test('the counter stops at its limits', () => {
  const onChange = jest.fn();
  render(<IncrementalInput initialValue={1} maxValue={3} onChange={onChange} />);
  expect(button('Disminuir')).toBeDisabled();

  fireEvent.press(button('Aumentar'));
  fireEvent.press(button('Aumentar'));
  // The value is already 3, so the button is disabled and onChange is not called again.
  fireEvent.press(button('Aumentar'));
  expect(onChange.mock.calls).toEqual([[2], [3]]);
});

test('the minimum does not stop a counter that starts below it', () => {
  // Starts at 0 with a default minimum of 1.
  render(<IncrementalInput />);
  fireEvent.press(button('Disminuir'));
  expect(screen.getByText('-1')).toBeOnTheScreen();
});
