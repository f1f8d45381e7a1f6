import { createContext, use } from 'react';

import type { CalendarDay, months } from './dates';

export interface CalendarProps {
  /** Later changes have no effect. */
  initialDate?: number;
  /** Days whose midnight is before this time are out of range. */
  minDate?: number;
  maxDate?: number;
  /** Adds a button above the year list that loads earlier years. */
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
