/*
 * Renders the list with three contracts and then with one. The contracts are chosen so that number
 * and product must both count when the selected one is looked up, and so that each form of the
 * state text occurs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { ContractRecord } from '@/services/types';

import { ObserverContracts } from '../observers';
import { MenuContratos } from './MenuContratos';

/**
 * `numContrato` is open to any type because the selected contract has the number 100 where the
 * list has the text "100". The two must still match.
 */
const contract = (idProduct: string, numContrato: unknown, namePlan: string) =>
  ({ idProduct, numContrato, namePlan }) as ContractRecord;

const eps = contract('30', '100', 'eps régimen contributivo');
const premium = contract('31', '200', 'plan premium');
/**
 * Has the same number as the first contract but another product, so it must not be marked. It has
 * no entry in `states` either, which leaves it without a state.
 */
const other = contract('32', '100', 'otro');

const states: Record<string, string> = { '30': 'Estado: Habilitado', '31': 'Contrato No. 200 - No Habilitado' };

test('the list shows each contract with its state, marks the selected one and notifies observers of a new selection', () => {
  // Replaced, so that the press reaches no real observer.
  const notify = jest.spyOn(ObserverContracts, 'notify').mockResolvedValue();
  const open = (contratos: ContractRecord[]) => (
    <MenuContratos
      contratos={contratos}
      contratoSeleccionado={contract('30', 100, '')}
      nombreContrato={(plan) => plan}
      getNameStateNumber={({ idProduct }) => states[idProduct]}
      updateShow={jest.fn()}
    />
  );
  const { rerender } = render(open([eps, premium, other]));

  const rows = screen.getAllByRole('radio');
  expect(rows.map((row) => row.props.accessibilityState.checked)).toEqual([true, false, false]);
  for (const text of ['EPS régimen contributivo', 'Habilitado', 'PLAN premium', 'Contrato No. 200\nNo Habilitado']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  fireEvent.press(rows[1]!);
  expect(notify).toHaveBeenCalledWith(premium);

  // A single contract leaves nothing to choose, so no row is drawn.
  rerender(open([eps]));
  expect(screen.queryByRole('radio')).toBeNull();
});
