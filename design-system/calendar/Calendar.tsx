/*
 * Holds the state of a date picker and shares it with the month slider and the day table through a
 * context. The selected day and the month shown are separate states: browsing changes the second
 * and leaves the first alone. Children report a choice through `changeSelectedDate`, as
 * `onSelectDate` isn't part of the context.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CalendarContext, type CalendarProps, type CalendarValue } from './CalendarContext';
import { CalendarTable } from './CalendarTable';
import { type CalendarDay, convertToEpoch, months, toCalendarDay } from './dates';
import { SliderCalendar } from './SliderCalendar';

export function Calendar({
  initialDate,
  minDate,
  maxDate,
  withHeaderComponentInYears = true,
  onSelectDate,
}: CalendarProps) {
  // `||` makes an `initialDate` of 0 count as missing, so the calendar then starts at the current
  // day.
  const [selectDate, setSelectDate] = useState(() => toCalendarDay(new Date(initialDate || Date.now())));
  const [selectMonthYear, setSelectMonthYear] = useState({ month: selectDate.month, year: selectDate.year });
  const [openButtonSelectMonth, setOpenButtonSelectMonth] = useState(false);
  const [openButtonSelectYear, setOpenButtonSelectYear] = useState(false);

  // `??` is needed because January is month 0: `{ month: 0 }` applied to month 11 of 2024 gives
  // month 0 of 2024, whereas `||` would keep 11. The year isn't carried over, so a step across the
  // year's end has to pass both values.
  const changeSelectMonthYear: CalendarValue['changeSelectMonthYear'] = ({ month, year }) =>
    setSelectMonthYear((shown) => ({ month: month ?? shown.month, year: year ?? shown.year }));

  // The range isn't checked here, so callers must pass only days they have found to be in range.
  // The caller of the calendar receives a time built from day, month and year, without the current
  // time of day.
  const changeSelectedDate = (date: CalendarDay) => {
    setSelectDate(date);
    onSelectDate?.(convertToEpoch(date.day, date.month, date.year));
  };

  return (
    <CalendarContext
      value={{
        initialDate,
        minDate,
        maxDate,
        withHeaderComponentInYears,
        selectMonthYear,
        changeSelectMonthYear,
        months,
        openButtonSelectMonth,
        setOpenButtonSelectMonth,
        openButtonSelectYear,
        setOpenButtonSelectYear,
        selectDate,
        changeSelectedDate,
      }}
    >
      <View>
        <SliderCalendar />
        <CalendarTable />
      </View>
    </CalendarContext>
  );
}
