/*
 * Checks when a radio group and its radios report a value, and in which order. Both kinds of
 * handler write to one log, which makes the order visible.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Radio } from './Radio';
import { RadioGroup } from './RadioGroup';

const calls: unknown[][] = [];
// Empties the log in place, because the handlers hold on to the same array.
beforeEach(() => {
  calls.length = 0;
});

const onChange = (value: unknown) => calls.push(['group', value]);

function Cities({ value }: { value?: string }) {
  const onPress = (_event: unknown, city?: string) => calls.push(['radio', city]);
  return (
    <RadioGroup value={value} onChange={onChange}>
      <Radio label="Bogotá" value="BOG" onPress={onPress} />
      <Radio label="Cali" value="CLO" onPress={onPress} />
      <Radio label="Leticia" value="LET" onPress={onPress} disabled />
    </RadioGroup>
  );
}

const press = (label: string) => fireEvent.press(screen.getByRole('radio', { name: label }));

test('a group reports its value once at the start and once after each change', () => {
  const { rerender } = render(<Cities value="BOG" />);
  expect(calls).toEqual([['group', 'BOG']]);

  calls.length = 0;
  press('Cali');
  expect(calls).toEqual([['radio', 'CLO'], ['group', 'CLO']]);

  // Pressing the chosen radio again still calls its own handler, but the group's value hasn't
  // changed. The disabled radio reports nothing.
  calls.length = 0;
  press('Cali');
  press('Leticia');
  expect(calls).toEqual([['radio', 'CLO']]);

  // The new property replaces the "CLO" chosen by pressing. Being disabled stops presses, not a
  // selection by the parent.
  calls.length = 0;
  rerender(<Cities value="LET" />);
  expect(calls).toEqual([['group', 'LET']]);
  expect(screen.getByRole('radio', { checked: true, name: 'Leticia' })).toBeTruthy();
});
