/*
 * Tests a code input with three boxes. Callbacks and focus changes are recorded in one shared
 * list, so the tests check their order as well as their arguments.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { VerificationCode } from './VerificationCode';

function renderCode() {
  const calls: unknown[][] = [];
  // Replaced by the component's own function as soon as `onRef` delivers the handle.
  let clear = () => {};
  render(
    <VerificationCode
      digits={3}
      onRef={(handle) => {
        clear = handle.clear;
      }}
      onComplete={(code) => calls.push(['complete', code])}
      onChange={(text, index) => calls.push(['change', text, index])}
      onSubmitEditing={() => calls.push(['submit'])}
    />,
  );
  // The focus functions are replaced after the first render, so focusing during mounting would not
  // be recorded.
  screen.UNSAFE_getAllByType(TextInput).forEach((box, index) => {
    box.instance.focus = () => calls.push(['focus', index]);
  });
  // `act` is needed because `clear` changes state outside an event fired by the test library.
  return { calls, clear: () => act(clear) };
}

/**
 * Boxes are counted from 1 here, but the recorded indexes start at 0: typing in box 1 records
 * `['change', '4', 0]`.
 */
const box = (number: number) => screen.getByLabelText(`Dígito ${number} de 3`);
const type = (number: number, text: string) => fireEvent.changeText(box(number), text);
const pressKey = (number: number, key: string) => fireEvent(box(number), 'keyPress', { nativeEvent: { key } });
const submit = (number: number) => fireEvent(box(number), 'submitEditing');

// Each row gives a name, an action and the complete list of expected calls. Moving the focus and
// completing the code both come before `change`.
test.each<[string, () => void, unknown[][]]>([
  ['a digit moves the focus to the next box', () => type(1, '4'), [['focus', 1], ['change', '4', 0]]],
  ['erasing a digit keeps the focus', () => type(2, ''), [['change', '', 1]]],
  ['filling the last box completes the code, even with gaps', () => type(3, '6'), [['complete', ['', '', '6']], ['change', '6', 2]]],
  ['Backspace in an empty box moves the focus back', () => pressKey(2, 'Backspace'), [['focus', 0]]],
  ['Backspace in the first box keeps the focus', () => pressKey(1, 'Backspace'), []],
  ['other keys keep the focus', () => pressKey(2, '5'), []],
  ['only the last box submits the code', () => [1, 2, 3].forEach(submit), [['submit']]],
])('%s', (_case, act, expected) => {
  // In this test, `act` is the action of the row and hides the imported helper.
  const { calls } = renderCode();
  act();
  expect(calls).toEqual(expected);
});

test('Backspace first erases a filled box, and `clear` empties all boxes', () => {
  const { calls, clear } = renderCode();
  type(1, '4');
  type(2, '5');
  // Empties the same array that the callbacks write to, so the checks below see only later calls.
  calls.length = 0;

  // Box 2 still holds `5`, so the key alone must not move the focus.
  pressKey(2, 'Backspace');
  expect(calls).toEqual([]);

  clear();
  // Clearing moves the focus to the first box and does not call `onChange`.
  expect(calls).toEqual([['focus', 0]]);
  expect([1, 2, 3].map((number) => box(number).props.value)).toEqual(['', '', '']);
});
