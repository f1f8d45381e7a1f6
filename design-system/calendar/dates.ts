/**
 * Spanish names and date arithmetic for the calendar, based on the phone's time zone. Days travel
 * as plain numbers, and Date does the work of rolling over month and year ends.
 */
export const months = [
  'Enero',
  'Febrero',
  'Marzo',
  'Abril',
  'Mayo',
  'Junio',
  'Julio',
  'Agosto',
  'Septiembre',
  'Octubre',
  'Noviembre',
  'Diciembre',
];

/**
 * Starts on Sunday because fullDayName indexes it with getDay, where Sunday is 0.
 */
export const days = ['Domingo', 'Lunes', 'Martes', 'Miercoles', 'Jueves', 'Viernes', 'Sabado'];

/**
 * Starts on Monday, to match the columns of getCalendarDays.
 */
export const shortDays = ['L', 'M', 'M', 'J', 'V', 'S', 'D'];

/** `month` starts at 0, as in `Date`. */
export type CalendarDay = { day: number; month: number; year: number };

/**
 * Five weeks would not always do: six leading days and 31 days of a month make 37 cells, more than
 * 35.
 */
const WEEKS = 6;
const WEEK_LENGTH = 7;

export function toCalendarDay(date: Date): CalendarDay {
  return { day: date.getDate(), month: date.getMonth(), year: date.getFullYear() };
}

export function isSameDay(a: CalendarDay, b: CalendarDay) {
  return a.day === b.day && a.month === b.month && a.year === b.year;
}

/** Returns six weeks, each from Monday to Sunday, that include the whole month. */
export function getCalendarDays(month: number, year: number): CalendarDay[][] {
  // Shifts getDay so that Monday is 0 and Sunday is 6. December 2024 starts on a Sunday, so it
  // gets 6 leading days and its first cell is day -5, which Date turns into 25 November.
  const leadingDays = (new Date(year, month, 1).getDay() + 6) % WEEK_LENGTH;
  return Array.from({ length: WEEKS }, (_week, week) =>
    Array.from({ length: WEEK_LENGTH }, (_day, day) =>
      toCalendarDay(new Date(year, month, 1 - leadingDays + week * WEEK_LENGTH + day)),
    ),
  );
}

function yearsFrom(first: number, length: number) {
  return Array.from({ length }, (_year, index) => first + index);
}

export function getYears(year: number) {
  return yearsFrom(year - 4, 10);
}

/**
 * The sign of count chooses the end to extend: positive gives the years after year, negative those
 * before it, in ascending order. Zero gives an empty list.
 */
export function getYearsCalendar(year: number, count: number) {
  return count > 0 ? yearsFrom(year + 1, count) : yearsFrom(year + count, -count);
}

export function convertToEpoch(day: number, month: number, year: number) {
  return new Date(year, month, day).getTime();
}

export function fullDayName({ day, month, year }: CalendarDay) {
  const weekday = new Date(year, month, day).getDay();
  return `${days[weekday]} ${day} de ${months[month]} de ${year}`;
}
