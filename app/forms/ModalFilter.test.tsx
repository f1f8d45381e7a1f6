/*
 * Tests the filter dialog through its buttons, with the system's date picker replaced by a mock
 * that records its props. A test opens a field, calls the recorded `onPick` as the picker would,
 * and confirms. The clock is fixed before each test, because the selectable days and the
 * preselected day depend on the current date.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import type { SystemDatePickerProps } from '@/platform/datePicker';

import { ModalFilter } from './ModalFilter';

/**
 * The props of the latest render. Jest moves `jest.mock` above the imports and lets its factory
 * use outer variables only if their names start with "mock".
 */
let mockPicker: SystemDatePickerProps;
jest.mock('@/platform/datePicker', () => ({
  SystemDatePicker: (props: SystemDatePickerProps) => {
    mockPicker = props;
    return null;
  },
}));

const onPressFilter = jest.fn();
beforeEach(() => {
  // Months count from zero, so this is 28 June 2024. The time of 16:30 reveals limits that are not
  // cut to whole days.
  jest.useFakeTimers({ now: new Date(2024, 5, 28, 16, 30) });
  onPressFilter.mockClear();
});

const open = (field: string) => fireEvent.press(screen.getByRole('button', { name: new RegExp(field) }));

function choose(field: string, day: Date) {
  open(field);
  act(() => mockPicker.onPick(day));
  fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
}

function renderFilter(properties: Partial<ComponentProps<typeof ModalFilter>> = {}) {
  render(
    <ModalFilter modalVisible closeModal={jest.fn()} stringConstants={{}} {...{ onPressFilter, ...properties }} />,
  );
}

const filterButton = () => screen.getByRole('button', { name: 'FILTRAR' });
const june = (day: number) => new Date(2024, 5, day, 16, 30);

// From 28 June 2024, 180 days back is 31 December 2023. Going back 365 days gives 29 June 2023,
// not 28 June, because 29 February 2024 lies between.
test.each([
  ['by default', {}, [2023, 11, 31], [2023, 11, 31]],
  ['with limits passed as strings', { rangoDiasMaximo: '365', numDaysMininum: '365' }, [2023, 5, 29], [2023, 5, 29]],
  ['with a separate limit for the start', { rangeMaxInMinDate: '10', numDaysMininum: 365 }, [2024, 5, 18], [2023, 11, 31]],
] as const)('the selectable days are limited %s', (_case, properties, start, end) => {
  renderFilter(properties);
  for (const [field, [year, month, day]] of [['Fecha inicio', start], ['Fecha fin', end]] as const) {
    open(field);
    expect(mockPicker).toMatchObject({ minDate: new Date(year, month, day), maxDate: new Date(2024, 5, 28) });
    fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
  }
});

test('after choosing two dates in the wrong order, the member has to choose the invalid one again', () => {
  renderFilter();
  choose('Fecha inicio', june(10));
  screen.getByText('10/06/2024');
  expect(filterButton()).toBeDisabled();

  choose('Fecha fin', june(5));
  screen.getByText('5/06/2024');
  screen.getByText('La fecha inicio debe ser menor a fecha fin.');
  // The end is still 5 June, so now the start is the invalid one.
  choose('Fecha inicio', june(6));
  screen.getByText('La fecha no puede ser mayor que la posterior.');
  // Equal dates are in order, but the end keeps the verdict from when it was chosen, so the button
  // stays disabled until the end is chosen again.
  choose('Fecha inicio', june(5));
  expect(filterButton()).toBeDisabled();

  choose('Fecha fin', june(5));
  fireEvent.press(filterButton());
  const [[start, end]] = onPressFilter.mock.calls;
  expect([start.toDate(), end.toDate()]).toEqual([new Date(2024, 5, 5), new Date(2024, 5, 5)]);
});

// From 18 to 28 June the difference is 10 days, which a limit of 10 still allows.
test.each([
  [10, 1],
  [9, 0],
])('with a limit of %i days, a range of ten days calls onPressFilter %i times', (rangoDiasMaximo, times) => {
  renderFilter({ rangoDiasMaximo });
  choose('Fecha inicio', june(18));
  choose('Fecha fin', june(28));
  fireEvent.press(filterButton());
  expect(onPressFilter).toHaveBeenCalledTimes(times);
});

test('the preselected day can be confirmed without turning the wheel', () => {
  renderFilter();
  open('Fecha fin');
  fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
  screen.getByText('28/06/2024');
});

test("on Android, the system's date dialog can be confirmed or cancelled", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  renderFilter();
  // Both fields are closed when this returns 2. On Android, that happens without pressing
  // "Confirmar".
  const countClosedFields = () => screen.getAllByRole('button', { expanded: false }).length;

  open('Fecha inicio');
  act(() => mockPicker.onDismiss!());
  expect(countClosedFields()).toBe(2);
  open('Fecha inicio');
  act(() => mockPicker.onPick(june(10)));
  expect(countClosedFields()).toBe(2);
  screen.getByText('10/06/2024');
});
