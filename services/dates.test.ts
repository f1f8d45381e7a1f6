import { editarFecha, isValidFecha } from './dates';

test.each([
  ['-1', 'm', new Date(2026, 2, 3)],
  ['-1', 'M', new Date(2026, 2, 3)],
  [2, 'y', new Date(2028, 2, 31)],
  [1, 'd', new Date(2026, 3, 1)],
  [1, 'w', new Date(2026, 2, 31)],
])('moves 31 March by %p %s', (amount, unit, moved) => {
  const date = new Date(2026, 2, 31);
  expect(editarFecha(date, amount, unit)).toBe(date);
  expect(date).toEqual(moved);
});

test.each([
  [undefined, true],
  ['', true],
  ['2999-12-31', true],
  ['2020-12-31', false],
  ['indefinida', false],
  // In Colombia, the day ends five hours later than in UTC.
  ['2026-12-31', true],
  ['2026-12-31T00:00:00Z', true],
  ['2026-12-30T23:59:59-05:00', false],
])('a contract that ends "%s" is in force on the evening of 31 December 2026: %p', (end, inForce) => {
  jest.useFakeTimers({ now: new Date('2026-12-31T23:00:00-05:00') });
  expect(isValidFecha(end)).toBe(inForce);
});
