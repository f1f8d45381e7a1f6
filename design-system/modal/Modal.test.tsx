/*
 * Checks who controls a dialog's visibility, and what the action row passes to its handler. The
 * first test renders the header inside a real dialog, because the close icon works through the
 * dialog's context. The second renders the actions alone, as they don't need that context.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Modal, ModalActions, ModalHeader } from './index';

test('the close icon hides a dialog immediately, and only a change of `open` shows it again', () => {
  const onPressClose = jest.fn();
  const dialog = (open: boolean) => (
    <Modal open={open}>
      <ModalHeader title="Aviso" onPressClose={onPressClose} />
    </Modal>
  );
  const { rerender } = render(dialog(true));
  const isShown = () => screen.queryByText('Aviso') !== null;

  // The mock handler leaves `open` at true, so it is the dialog's own state that hides it.
  fireEvent.press(screen.getByLabelText('Cerrar'));
  expect(onPressClose).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(false);

  // The first `true` is no change, so the dialog stays hidden. Going to `false` and back to `true`
  // shows it again.
  const shown = [true, false, true].map((open) => {
    rerender(dialog(open));
    return isShown();
  });
  expect(shown).toEqual([false, false, true]);
});

test('a button reports its action, or its index if it has none', () => {
  const onPressAction = jest.fn();
  // The entry without text has no button but uses up index 1, so "Luego" is at index 3.
  const actions = [{ text: 'Cancelar' }, {}, { text: 'Aceptar', action: 'accept' }, { text: 'Luego', action: '' }];
  render(<ModalActions actions={actions} onPressAction={onPressAction} />);

  screen.getAllByRole('button').forEach((button) => fireEvent.press(button));
  expect(onPressAction.mock.calls.map(([, action]) => action)).toEqual([0, 'accept', 3]);
});
