/*
 * Tests the checkbox together with its group: what the group reports and when, and how it treats a
 * value prop that is passed again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Checkbox, CheckboxGroup } from '.';

const box = (name: string) => screen.getByRole('checkbox', { name });

test('a group reports its selection at the start and after each change', () => {
  const onChange = jest.fn();
  const group = (value: string[]) => (
    <CheckboxGroup value={value} onChange={onChange}>
      {['A', 'B', 'C', 0].map((member) => (
        <Checkbox key={member} label={`${member}`} value={member} />
      ))}
    </CheckboxGroup>
  );
  const { rerender } = render(group(['A', 'B']));
  fireEvent.press(box('C'));
  fireEvent.press(box('A'));
  // Reports nothing, because Checkbox treats 0 as having no value.
  fireEvent.press(box('0'));
  // This list differs from the initial one, so it replaces the current selection, B and C.
  rerender(group(['A']));

  // In order: the initial selection, C added at the end, A removed, and the list from the new
  // render.
  expect(onChange.mock.calls).toEqual([[['A', 'B']], [['A', 'B', 'C']], [['B', 'C']], [['A']]]);
  expect(box('A')).toBeChecked();
  expect(box('B')).not.toBeChecked();
});

test('passing a new but equal list on every render neither causes an endless loop nor undoes a tap', () => {
  // Turns an endless loop into a failure on the eleventh render.
  const onRender = jest.fn(() => {
    if (onRender.mock.calls.length > 10) throw new Error('It never ends.');
  });
  // Each reported selection sets state here, which renders again and creates a new array for
  // value.
  function Parent() {
    const [, setSelection] = useState<unknown>();
    onRender();
    return (
      <CheckboxGroup value={['A']} onChange={setSelection}>
        <Checkbox label="B" value="B" />
      </CheckboxGroup>
    );
  }
  render(<Parent />);
  fireEvent.press(box('B'));
  expect(box('B')).toBeChecked();
});
