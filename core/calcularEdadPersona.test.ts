/*
 * Checks the age calculation against a fixed clock, so results do not depend on the day the test
 * runs.
 */
import { calcularEdadPersona } from './calcularEdadPersona';

// Puts the real clock back even when a test fails, so the fixed date cannot reach later tests.
afterEach(() => jest.useRealTimers());

test('an age is counted in years of 365 days, is never negative, and is undefined without a date', () => {
  jest.useFakeTimers({ now: new Date('2027-01-01T12:00:00Z') });
  // At noon on 2027-01-01 the first date is 6573.5 days away, or 18.01 years of 365 days; the
  // second is 6568.5 days, or 17.99, which rounds down to 17.
  const ages = ['2009-01-02', '2009-01-07', '2029-01-01', '', undefined].map(calcularEdadPersona);
  expect(ages).toEqual([18, 17, 2, undefined, undefined]);
});
