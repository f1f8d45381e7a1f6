/*
 * Checks which rules a password breaks, listed in the order of the `rules` table.
 */
import { rules } from './rules';

const unmetRules = (password: string) => rules.filter(({ isMet }) => !isMet(password)).map(({ id }) => id);

// The line break isn't matched by the length rule's dot, and "Ñ" and "ñ" are outside the ASCII
// letter ranges.
test.each([
  ['Clave-Segura1', []],
  ['ClaveSegura1', ['specialCharacter']],
  ['Clave#Segura_1', ['specialCharacter']],
  ['Clave*Segura1\n', ['minimumLengthOf10']],
  ['Clave*Se1', ['minimumLengthOf10']],
  ['Ñclave*segura1', ['UpperCase']],
  ['CLAVE*SEGURAñ1', ['lowerCase']],
  ['', ['UpperCase', 'lowerCase', 'hasNumber', 'specialCharacter', 'minimumLengthOf10']],
])('the password %j breaks the rules %j', (password, unmet) => {
  expect(unmetRules(password)).toEqual(unmet);
});
