/*
 * Checks the month grid, the conversion of a day to local midnight, and the lists of years. Months
 * count from 0 throughout.
 */
import { convertToEpoch, getCalendarDays, getYears, getYearsCalendar } from './dates';

const date = (day: number, month: number, year: number) => ({ day, month, year });

// The first two cases are the extremes. February 2021 needs no leading days and ends with two
// weeks of March, while December 2024 needs six leading days.
test.each([
  ['a month that begins on Monday', 1, 2021, date(1, 1, 2021), date(14, 2, 2021)],
  ['a month that begins on Sunday', 11, 2024, date(25, 10, 2024), date(5, 0, 2025)],
  ['a leap February', 1, 2024, date(29, 0, 2024), date(10, 2, 2024)],
  ['January, with the end of the previous year', 0, 2025, date(30, 11, 2024), date(9, 1, 2025)],
])('the grid of %s fills six whole weeks', (_case, month, year, first, last) => {
  const weeks = getCalendarDays(month, year);

  expect(weeks.map((week) => week.length)).toEqual([7, 7, 7, 7, 7, 7]);
  expect([weeks[0]?.[0], weeks[5]?.[6]]).toEqual([first, last]);
});

// Reads the result back with the local getters, so the expectation does not depend on one fixed
// time zone.
test("a day is reported as midnight in the phone's time zone", () => {
  const midnight = new Date(convertToEpoch(1, 1, 2024));
  expect([midnight.getDate(), midnight.getMonth(), midnight.getFullYear()]).toEqual([1, 1, 2024]);
  expect(midnight.getHours()).toBe(0);
});

test('the year list starts around the current year and can grow at both ends', () => {
  expect(getYears(2024)).toEqual([2020, 2021, 2022, 2023, 2024, 2025, 2026, 2027, 2028, 2029]);
  // Neither extension repeats the year it is given, so it can be joined to the existing list
  // without duplicates.
  expect(getYearsCalendar(2020, -8)).toEqual([2012, 2013, 2014, 2015, 2016, 2017, 2018, 2019]);
  expect(getYearsCalendar(2029, 8)).toEqual([2030, 2031, 2032, 2033, 2034, 2035, 2036, 2037]);
});
