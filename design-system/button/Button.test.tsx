/*
 * Checks how a button treats its disabled state and a size missing from the theme. The colours
 * expected are those of the default contained variant in the theme used without a provider.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Button } from './Button';

/**
 * Prints the fill it receives as text, so that a test can read the colour passed to the icon.
 */
const Mark = ({ fill }: { fill?: string }) => <Text>{fill}</Text>;

test('a disabled button ignores presses and greys out its icon', () => {
  const onPress = jest.fn();
  const button = (disabled: boolean) => (
    <Button text="ver DETALLE" startIcon={<Mark fill="red" />} disabled={disabled} onPress={onPress} />
  );
  const { rerender } = render(button(false));
  // The default title case turns `ver DETALLE` into `Ver Detalle`, so the label is looked up in
  // that form.
  fireEvent.press(screen.getByText('Ver Detalle'));
  // The label's colour has replaced the `red` set by the caller.
  expect(screen.getByText('#FAFAFA')).toBeOnTheScreen();

  rerender(button(true));
  fireEvent.press(screen.getByText('Ver Detalle'));
  expect(screen.getByText('#212121')).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a button with an unknown size is still rendered', () => {
  // The cast gets a size past the type checker for which the theme has no padding.
  render(<Button text="Ver" size={'Huge' as 'Big'} />);
  expect(screen.getByText('Ver')).toBeOnTheScreen();
});
