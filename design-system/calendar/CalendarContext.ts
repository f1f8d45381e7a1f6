import { createContext, use } from 'react';

import type { CalendarDay, months } from './dates';

export interface CalendarProps {
  /** First month shown and first selected day; read only when the calendar first appears. */
  initialDate?: number;
  /** Earliest selectable time: a day whose midnight lies before it is out of range. */
  minDate?: number;
  maxDate?: number;
  /** Shows the row at the top of the year list that loads earlier years. */
  withHeaderComponentInYears?: boolean;
  onSelectDate?: (time: number) => void;
}

type MonthYear = Pick<CalendarDay, 'month' | 'year'>;

export interface CalendarValue extends Omit<CalendarProps, 'onSelectDate'> {
  selectMonthYear: MonthYear;
  changeSelectMonthYear: (change: Partial<MonthYear>) => void;
  months: typeof months;
  openButtonSelectMonth: boolean;
  setOpenButtonSelectMonth: (open: boolean) => void;
  openButtonSelectYear: boolean;
  setOpenButtonSelectYear: (open: boolean) => void;
  selectDate: CalendarDay;
  changeSelectedDate: (day: CalendarDay) => void;
}

export const CalendarContext = createContext<CalendarValue | null>(null);

export function useCalendar() {
  const calendar = use(CalendarContext);
  if (!calendar) throw new Error('This piece belongs inside a Calendar');
  return calendar;
}
