/*
 * Pins the identifier's digits, including a shift across New Year: 04:00 becomes 23:00 on 31
 * December.
 */
import { petitionId } from './notificationEmail';

test.each([
  ['2025-03-07T20:15:09', 'APP2503071515090'],
  ['2026-01-01T04:00:00', 'APP2512312300000'],
])('an e-mail requested at %s has the identifier %s', (requestTime, id) => {
  expect(petitionId(requestTime)).toBe(id);
});
