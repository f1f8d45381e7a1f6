import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import type { ContractRecord } from '@/services/types';

import { ObserverContracts, ObserverMenu, ObserverRoute } from '.';

const contract = (numContrato: string, more?: Partial<ContractRecord>): ContractRecord => ({
  idProduct: '30',
  idPlan: '1',
  idRol: '6',
  numContrato,
  ...more,
});
const first = contract('100');
const second = contract('200', { namePlan: 'as it is now' });

describe('the stored contracts', () => {
  const selectedOf = async (contracts: ContractRecord[] | null, selection: unknown) => {
    await setObjectFromAsyncStorage('contratosLogin', contracts);
    await setObjectFromAsyncStorage('contratoSeleccionado', selection);
    await ObserverContracts.getStateContracts();
    return ObserverContracts.selectedContract;
  };

  test.each([
    ['nothing chosen yet: the first', null, first],
    ['one of the list: as the list has it', { ...contract('200'), numContrato: 200, namePlan: 'as it was' }, second],
    ["another member's: the first", contract('900'), first],
    ['the same number of another product: the first', contract('200', { idProduct: '31' }), first],
  ])('%s', async (_case, selection, expected) => {
    expect(await selectedOf([first, second], selection)).toEqual(expected);
    expect(ObserverContracts.contracts).toEqual([first, second]);
    expect(await getObjectFromAsyncStorage('contratoSeleccionado')).toEqual(expected);
  });

  test('one that is over counts only where there is no other', async () => {
    const ended = contract('50', { idRol: '12', fechaFinVigencia: '2020-12-31' });
    expect(await selectedOf([ended, first, second], null)).toEqual(first);
    expect(await selectedOf([ended, first, second], ended)).toEqual(first);
    expect(await selectedOf([{ ...ended, numContrato: '40' }, ended], ended)).toEqual(ended);
  });

  test('without a list everything stays', async () => {
    await selectedOf([first, second], null);
    expect(await selectedOf(null, second)).toEqual(first);
    expect(await getObjectFromAsyncStorage('contratoSeleccionado')).toEqual(second);
  });
});

test('a choice is stored before the subscribers hear of it', async () => {
  const heard: unknown[] = [];
  const stop = ObserverContracts.subscribe((chosen) => {
    heard.push(chosen, ObserverContracts.selectedContract, getObjectFromAsyncStorage('contratoSeleccionado'));
  }, 'screen');
  await ObserverContracts.notify(second);
  stop();
  expect(await Promise.all(heard)).toEqual([second, second, second]);
});

test('one subscriber a name, in the order of the names', () => {
  const heard: string[] = [];
  const hear = (who: string) => (route: string) => void heard.push(`${who} ${route}`);
  const endReplaced = ObserverRoute.subscribe(hear('replaced'), 'one');
  ObserverRoute.subscribe(hear('second'), 'two');
  ObserverRoute.subscribe(hear('first'), 'one');
  endReplaced();
  ObserverRoute.notify('Home');
  ObserverRoute.unsubscribe('one');
  ObserverRoute.notify('Login');
  expect(heard).toEqual(['first Home', 'second Home', 'second Login']);
});

test('the drawer tells only of real changes', () => {
  const heard: boolean[] = [];
  ObserverMenu.subscribe(() => heard.push(ObserverMenu.isOpen), 'frame');
  ObserverMenu.setCloeMenu();
  ObserverMenu.setOpenMenu();
  ObserverMenu.setOpenMenu();
  ObserverMenu.setCloeMenu();
  expect(heard).toEqual([true, false]);
});
