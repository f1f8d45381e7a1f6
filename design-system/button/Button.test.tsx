import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Button } from './Button';

const Mark = ({ fill }: { fill?: string }) => <Text>{fill}</Text>;

test('a disabled button takes no press, and greys its icon with its label', () => {
  const onPress = jest.fn();
  const draw = (disabled: boolean) => (
    <Button text="ver DETALLE" startIcon={<Mark fill="red" />} disabled={disabled} onPress={onPress} />
  );
  const { rerender } = render(draw(false));
  fireEvent.press(screen.getByText('Ver Detalle'));
  expect(screen.getByText('#FAFAFA')).toBeOnTheScreen();

  rerender(draw(true));
  fireEvent.press(screen.getByText('Ver Detalle'));
  expect(screen.getByText('#212121')).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a size that the theme does not have draws all the same', () => {
  render(<Button text="Ver" size={'Huge' as 'Big'} />);
  expect(screen.getByText('Ver')).toBeOnTheScreen();
});
