/*
 * Checks which handlers a press on each part of the input calls, and how its props reach the text
 * field. `renderField` lets all handlers write to one shared array, so a single comparison covers
 * the calls, their order and the absence of others. Focus is recorded in the same array.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { Icon } from '../icons';
import { Input, InputVariants, type InputProps } from './Input';

/**
 * The `aria-label` makes the icon a button, and the tests find it by that name.
 */
const icon = (name: string) => <Icon name="Calendar" aria-label={name} />;

function renderField(properties: InputProps = {}) {
  const calls: string[] = [];
  // `properties` is spread last, so a case can replace a default, even with `undefined`: this is
  // how `alone` removes `onPressContainer`.
  const field: InputProps = {
    label: 'Correo',
    startIcon: icon('antes'),
    endIcon: icon('después'),
    // The handle is the same object that the input focuses, so the spy hears the input's own calls
    // to `focus`.
    onRef: (handle) => {
      if (handle) jest.spyOn(handle, 'focus').mockImplementation(() => calls.push('focus'));
    },
    onPressDecorators: (_event, part) => calls.push(part),
    onPressContainer: () => calls.push('container'),
    onPressIn: () => calls.push('pressIn'),
    ...properties,
  };
  render(<Input {...field} />);
  return calls;
}

const label = () => screen.getByText('Correo');
const textField = () => screen.UNSAFE_getByType(TextInput);

describe('a press', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The start icon and the clear button only exist in the outlined variant, and the clear button
  // also needs an error text.
  const outlined: InputProps = { variant: InputVariants.outlined, errorText: 'Revisa el correo' };
  const alone: InputProps = { onPressContainer: undefined };

  test.each<[string, () => void, InputProps, string[]]>([
    ['on the label', () => fireEvent.press(label()), {}, ['label', 'container']],
    ['on the label of a field without `onPressContainer`', () => fireEvent.press(label()), alone, ['label', 'focus']],
    ['on the label of a disabled field', () => fireEvent.press(label()), { ...alone, disabled: true }, ['label']],
    ['on the start icon', () => fireEvent.press(screen.getByLabelText('antes')), outlined, ['startIcon', 'container']],
    ['on the end icon', () => fireEvent.press(screen.getByLabelText('después')), {}, ['endIcon', 'container']],
    ['on the clear button', () => fireEvent.press(screen.getByLabelText('Borrar')), outlined, ['clearValue', 'container']],
    ['on the error text', () => fireEvent.press(screen.getByText('Revisa el correo')), outlined, ['errorText']],
    ['on the helper text', () => fireEvent.press(screen.getByText('Ayuda')), { helperText: 'Ayuda' }, ['helperText']],
    ['on the text field', () => fireEvent(textField(), 'pressIn'), {}, ['container', 'pressIn']],
  ])('%s calls the right handlers', (_part, press, properties, expected) => {
    const calls = renderField(properties);
    press();
    // In the standard variant, the focus comes after the label's movement of 200 ms, so 250 ms is
    // enough to see it.
    act(() => jest.advanceTimersByTime(250));
    expect(calls).toEqual(expected);
  });
});

// `toMatchObject` compares only the listed props, so each case names just those that it is about.
test.each<[string, InputProps, Partial<InputProps>]>([
  ['a password is masked', { inputMode: 'password' }, { inputMode: 'text', secureTextEntry: true }],
  ['a password can be shown', { inputMode: 'password', secureTextEntry: false }, { inputMode: 'text', secureTextEntry: false }],
  ['other input modes can be masked', { inputMode: 'numeric', secureTextEntry: true }, { inputMode: 'numeric', secureTextEntry: true }],
  ['a disabled field cannot be edited', { disabled: true, editable: true }, { editable: false }],
])('%s', (_case, properties, expected) => {
  renderField(properties);
  expect(textField().props).toMatchObject(expected);
});
