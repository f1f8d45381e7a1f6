/*
 * Tests the select from the outside: which presses open and close the list, what a choice reports,
 * and how a new `value` replaces that choice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { Select } from './Select';

const cities = ['Bogotá', 'Cali'];
/**
 * Matches only the start of the name, because a selection is appended to it, as in `Ciudad:
 * Bogotá`.
 */
const arrow = () => screen.getByRole('button', { name: /^Ciudad/ });
/**
 * The options stay mounted while the list is closed, so this relies on the query leaving out
 * elements with `display: none`.
 */
const isOpen = () => screen.queryByText('Cali') !== null;
const shown = () => screen.UNSAFE_getByType(TextInput).props.value;

test.each([
  ['text', () => fireEvent(screen.UNSAFE_getByType(TextInput), 'pressIn')],
  ['label', () => fireEvent.press(screen.getByText('Ciudad'))],
  ['arrow', () => fireEvent.press(arrow())],
])('a press on the %s opens the list, and the next one closes it', (_part, press) => {
  const onPressContainer = jest.fn();
  render(<Select label="Ciudad" options={cities} onPressContainer={onPressContainer} />);
  expect(isOpen()).toBe(false);
  press();
  expect(isOpen()).toBe(true);
  press();
  expect(isOpen()).toBe(false);
  expect(onPressContainer).toHaveBeenCalledTimes(2);
});

test('choosing an option reports and shows it and closes the list, and a new `value` replaces it', () => {
  const onChange = jest.fn();
  const { rerender } = render(<Select label="Ciudad" value="Bogotá" options={cities} onChange={onChange} />);

  fireEvent.press(arrow());
  // The empty object becomes the event. `expect.anything()` would not match null or undefined.
  fireEvent.press(screen.getByText('Cali'), {});
  expect(onChange).toHaveBeenCalledWith(expect.anything(), 'Cali');
  expect([shown(), isOpen()]).toEqual(['Cali', false]);

  fireEvent.press(arrow());
  // The exact name finds the option and not the arrow, which is now called `Ciudad: Cali`.
  expect(screen.getByRole('button', { name: 'Cali' })).toBeSelected();

  // `Leticia` is not among the options, yet the field must show it.
  rerender(<Select label="Ciudad" value="Leticia" options={cities} onChange={onChange} />);
  expect(shown()).toBe('Leticia');
});
