/*
 * Checks the letter cases with accents, unusual blanks, punctuation and empty text.
 */
import { getCaseType } from './letterCase';
import { CaseTypes } from './options';

// Each row holds the input and then its upper, lower, capitalized and title case. A capital in
// title case needs a blank or the start of the text right before it, hence `D.c.` and `(uno)`.
test.each([
  ['hola MUNDO', 'HOLA MUNDO', 'hola mundo', 'Hola mundo', 'Hola Mundo'],
  ['bogotá d.c.', 'BOGOTÁ D.C.', 'bogotá d.c.', 'Bogotá d.c.', 'Bogotá D.c.'],
  ['ñandú', 'ÑANDÚ', 'ñandú', 'Ñandú', 'Ñandú'],
  ['  dos\u00a0espacios\ny (uno)', '  DOS\u00a0ESPACIOS\nY (UNO)', '  dos\u00a0espacios\ny (uno)', '  dos\u00a0espacios\ny (uno)', '  Dos\u00a0Espacios\nY (uno)'],
  ['', '', '', '', ''],
])('%j is converted to every letter case', (text, upper, lower, capitalized, title) => {
  // The order must match the expected results below; `noChange` is compared with the input itself.
  const cases = [CaseTypes.UpperCase, CaseTypes.LowerCase, CaseTypes.Capitalize, CaseTypes['Title Case'], CaseTypes.noChange];
  expect(cases.map((caseType) => getCaseType(text, caseType))).toEqual([upper, lower, capitalized, title, text]);
});

test('content that is not a string stays as it is', () => {
  expect(getCaseType(7, CaseTypes.UpperCase)).toBe(7);
});
