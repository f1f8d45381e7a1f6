/*
 * Checks that an empty contact detail, unlike a missing one, rules out a code even if the other is
 * present.
 */
import { canReceiveCode } from './verificationCodes';

const eMail = 'a*@x.co';

test.each([
  [{ eMail, movil: '3*1' }, true],
  [{ eMail }, true],
  [{ movil: '3*1' }, true],
  [{ eMail, movil: '' }, false],
  [{ eMail: '', movil: '3*1' }, false],
  [{}, false],
])('a code can be sent to %j: %s', (account, expected) => {
  expect(canReceiveCode(account)).toBe(expected);
});
