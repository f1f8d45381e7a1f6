/*
 * Checks that a bottom bar follows both taps and its `selected` prop, and that a change of the
 * prop isn't reported as a selection.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { IconButton } from '../button';
import { BottomNavigation } from './BottomNavigation';
import { BottomNavigationAction } from './BottomNavigationAction';

test('the selection changes with a tap or with the `selected` prop', () => {
  const onSelected = jest.fn();
  const navigation = (selected: string) => (
    <BottomNavigation selected={selected}>
      {['Inicio', 'Citas'].map((label) => (
        <BottomNavigationAction
          key={label}
          label={label}
          value={label}
          icon={<IconButton name="Home" />}
          onSelected={onSelected}
        />
      ))}
    </BottomNavigation>
  );
  const action = (name: string) => screen.getByRole('button', { name });
  render(navigation('Inicio'));

  // The prop is still `Inicio` here, so the new selection comes from the bar's own state.
  fireEvent.press(action('Citas'));
  expect(action('Citas')).toBeSelected();
  expect(action('Inicio')).not.toBeSelected();
  expect(onSelected.mock.calls).toEqual([['Citas']]);

  // After the tap the prop has to move to `Citas` first. Rendering `Inicio` straight away would
  // pass the same value as before, which is no change.
  screen.rerender(navigation('Citas'));
  screen.rerender(navigation('Inicio'));
  expect(action('Inicio')).toBeSelected();
  // The one call is from the tap. Neither rerender added another.
  expect(onSelected).toHaveBeenCalledTimes(1);
});
