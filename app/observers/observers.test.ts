/*
 * Checks how the shared observers pick, store and announce their state. The contract tests fill
 * the storage, let `ObserverContracts` load from it and compare memory and storage afterwards. The
 * others record what subscribers receive. The observers are single instances, so state and
 * subscriptions last from one test to the next.
 */
import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import type { ContractRecord } from '@/services/types';

import { ObserverContracts, ObserverMenu, ObserverRoute } from '.';

/**
 * `more` is spread last, so it can override the defaults.
 */
const contract = (numContrato: string, more?: Partial<ContractRecord>): ContractRecord => ({
  idProduct: '30',
  idPlan: '1',
  idRol: '6',
  numContrato,
  ...more,
});
const first = contract('100');
/**
 * The plan name tells the record in the list from an older stored copy of the same contract.
 */
const second = contract('200', { namePlan: 'as it is now' });

describe('the contract selected at the start is', () => {
  const loadSelected = async (contracts: ContractRecord[] | null, selection: unknown) => {
    // Both keys have to be written before `getStateContracts`, which is what picks the selection.
    await setObjectFromAsyncStorage('contratosLogin', contracts);
    await setObjectFromAsyncStorage('contratoSeleccionado', selection);
    await ObserverContracts.getStateContracts();
    return ObserverContracts.selectedContract;
  };

  test.each([
    ['the first one if none is stored', null, first],
    ['the stored one, with the data from the list', { ...contract('200'), numContrato: 200, namePlan: 'as it was' }, second],
    ["the first one if the stored one is another member's", contract('900'), first],
    ['the first one if the stored one only has the same number', contract('200', { idProduct: '31' }), first],
  ])('%s', async (_case, selection, expected) => {
    // In the second case, the stored number is 200 rather than '200' and the plan name is old. It
    // still has to match, and the record from the list replaces it.
    expect(await loadSelected([first, second], selection)).toEqual(expected);
    expect(ObserverContracts.contracts).toEqual([first, second]);
    expect(await getObjectFromAsyncStorage('contratoSeleccionado')).toEqual(expected);
  });

  test('an ended one only if there is no other', async () => {
    const ended = contract('50', { idRol: '12', fechaFinVigencia: '2020-12-31' });
    expect(await loadSelected([ended, first, second], null)).toEqual(first);
    expect(await loadSelected([ended, first, second], ended)).toEqual(first);
    // With only ended contracts, the stored '50' is kept although '40' comes first.
    expect(await loadSelected([{ ...ended, numContrato: '40' }, ended], ended)).toEqual(ended);
  });

  test('unchanged if no list is stored', async () => {
    await loadSelected([first, second], null);
    // `first` is left over from the load above. The storage keeps `second`, so nothing was written
    // back.
    expect(await loadSelected(null, second)).toEqual(first);
    expect(await getObjectFromAsyncStorage('contratoSeleccionado')).toEqual(second);
  });
});

test('a new selection is stored before observers are notified', async () => {
  const calls: unknown[] = [];
  const stop = ObserverContracts.subscribe((chosen) => {
    // The storage is read inside the callback, so the promise shows what was stored at the time of
    // the announcement.
    calls.push(chosen, ObserverContracts.selectedContract, getObjectFromAsyncStorage('contratoSeleccionado'));
  }, 'screen');
  await ObserverContracts.notify(second);
  stop();
  expect(await Promise.all(calls)).toEqual([second, second, second]);
});

test('each key has one subscriber, and subscribers are called in the order their keys were added', () => {
  const calls: string[] = [];
  const record = (who: string) => (route: string) => void calls.push(`${who} ${route}`);
  const endReplaced = ObserverRoute.subscribe(record('replaced'), 'one');
  ObserverRoute.subscribe(record('second'), 'two');
  ObserverRoute.subscribe(record('first'), 'one');
  // Ending the replaced subscription must not remove the newer one under the same key.
  endReplaced();
  ObserverRoute.notify('Home');
  ObserverRoute.unsubscribe('one');
  ObserverRoute.notify('Login');
  expect(calls).toEqual(['first Home', 'second Home', 'second Login']);
});

test('the drawer only notifies observers when it opens or closes', () => {
  const calls: boolean[] = [];
  ObserverMenu.subscribe(() => calls.push(ObserverMenu.isOpen), 'frame');
  // The drawer starts closed, so this call changes nothing. Of the four calls, only the first
  // opening and the last closing count.
  ObserverMenu.setCloeMenu();
  ObserverMenu.setOpenMenu();
  ObserverMenu.setOpenMenu();
  ObserverMenu.setCloeMenu();
  expect(calls).toEqual([true, false]);
});
