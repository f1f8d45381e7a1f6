/*
 * Checks moving between months and reporting selected days, through the accessible names of the
 * buttons. The clock is fixed because a calendar without `initialDate` opens on the current day.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Calendar } from './Calendar';
import { convertToEpoch } from './dates';

/**
 * Finds the arrows as well as the days, since both are buttons with a name.
 */
const day = (name: string) => screen.getByRole('button', { name });

// Months count from 0, so this is 18 December 2024 at 10:30 local time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 11, 18, 10, 30) }));

test('the arrows can change the year and keep the selected day', () => {
  render(<Calendar initialDate={convertToEpoch(15, 0, 2025)} />);

  fireEvent.press(day('Mes anterior'));
  expect(day('Martes 31 de Diciembre de 2024')).toBeEnabled();
  // December's table also contains the first days of January, but they can't be pressed.
  expect(day('Miercoles 1 de Enero de 2025')).toBeDisabled();

  fireEvent.press(day('Mes siguiente'));
  // The selection survived the visit to December because the month shown is stored apart from the
  // selected day.
  expect(day('Miercoles 15 de Enero de 2025')).toBeSelected();
});

test('each tap on a day is reported, except for days out of range', () => {
  const onSelectDate = jest.fn();
  const now = Date.now();
  render(<Calendar minDate={now} maxDate={convertToEpoch(20, 11, 2024)} onSelectDate={onSelectDate} />);

  // `minDate` is the current time. Today's midnight is earlier, so today is out of range.
  fireEvent.press(day('Miercoles 18 de Diciembre de 2024'));
  fireEvent.press(day('Sabado 21 de Diciembre de 2024'));
  expect(onSelectDate).not.toHaveBeenCalled();

  // The 20th is `maxDate` itself, so the upper limit is inclusive. The second tap is on a day that
  // is already selected and is still reported.
  fireEvent.press(day('Viernes 20 de Diciembre de 2024'));
  fireEvent.press(day('Viernes 20 de Diciembre de 2024'));
  expect(onSelectDate.mock.calls).toEqual([[convertToEpoch(20, 11, 2024)], [convertToEpoch(20, 11, 2024)]]);
});
