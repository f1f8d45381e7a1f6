import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { VerificationCode } from './VerificationCode';

/** Draws three boxes and writes down what they tell and which of them get the focus, counted from 0. */
function renderCode() {
  const calls: unknown[][] = [];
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
  screen.UNSAFE_getAllByType(TextInput).forEach((box, index) => {
    box.instance.focus = () => calls.push(['focus', index]);
  });
  return { calls, clear: () => act(clear) };
}

const box = (number: number) => screen.getByLabelText(`Dígito ${number} de 3`);
const type = (number: number, text: string) => fireEvent.changeText(box(number), text);
const pressKey = (number: number, key: string) => fireEvent(box(number), 'keyPress', { nativeEvent: { key } });
const submit = (number: number) => fireEvent(box(number), 'submitEditing');

test.each<[string, () => void, unknown[][]]>([
  ['a digit moves on', () => type(1, '4'), [['focus', 1], ['change', '4', 0]]],
  ['an erased digit stays', () => type(2, ''), [['change', '', 1]]],
  ['the last box completes, also with gaps', () => type(3, '6'), [['complete', ['', '', '6']], ['change', '6', 2]]],
  ['Backspace leaves an empty box', () => pressKey(2, 'Backspace'), [['focus', 0]]],
  ['Backspace stays in the first box', () => pressKey(1, 'Backspace'), []],
  ['another key moves nothing', () => pressKey(2, '5'), []],
  ['only the last box submits', () => [1, 2, 3].forEach(submit), [['submit']]],
])('%s', (_case, act, expected) => {
  const { calls } = renderCode();
  act();
  expect(calls).toEqual(expected);
});

test('Backspace erases a full box before it leaves it, and the owner can empty them all', () => {
  const { calls, clear } = renderCode();
  type(1, '4');
  type(2, '5');
  calls.length = 0;

  pressKey(2, 'Backspace');
  expect(calls).toEqual([]);

  clear();
  expect(calls).toEqual([['focus', 0]]);
  expect([1, 2, 3].map((number) => box(number).props.value)).toEqual(['', '', '']);
});
