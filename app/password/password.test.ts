/*
 * Checks the password rules, the strength rating and the source of the policy. The tables hold
 * inputs with their expected results, and the service is replaced by a mock, so no request is
 * sent.
 */
import * as passwordPolicy from '@/services/passwordPolicy';

import { colores } from '../ui';
import { loadPasswordPolicy, rateStrength, validatePoliciesPassword } from '.';

// Each row lists only the broken rules. Accented letters don't count towards upper and lower case,
// and the last two rows mark the limit with 9 and 10 characters.
test.each([
  ['Clave*Segura', { hasNumber: false }],
  ['clave*segura1ÁÑ', { lowerAndUpperCase: false }],
  ['CLAVE*SEGURA1ñ', { lowerAndUpperCase: false }],
  ['Clave#Segura-1.', { specialCharacter: false }],
  ['Clave*Se1', { minimumLengthOf10: false }],
  ['Clave*Seg1', {}],
])('the password %s breaks these rules: %j', (password, lacking) => {
  const all = { lowerAndUpperCase: true, hasNumber: true, specialCharacter: true, minimumLengthOf10: true };
  expect(validatePoliciesPassword([]).validate(password)).toEqual({ ...all, ...lacking });
});

test('passwords are rated as low, medium or high, and an empty one is not rated', () => {
  const { amarillo50, rojo100, verde100 } = colores.coloresDeServicio;
  // 'Clave1' has six characters, so it doesn't match the policy '.{7}', while the longer passwords
  // do.
  const badges = ['', 'Clave1', 'ClaveSegura1', 'ClaveSegura*1'].map((password) => {
    const strength = rateStrength(password, '.{7}');
    return strength && [strength.textoVerificacion, strength.colorTextoVerificacion];
  });
  expect(badges).toEqual([undefined, ['Baja', rojo100], ['Media', amarillo50], ['Alta', verde100]]);
});

test.each<[string, [unknown, boolean], string | undefined]>([
  ['false', [{ data: [{ regex: 'service' }] }, false], 'parameter'],
  ['true', [{ data: [{ regex: 'service' }] }, false], 'service'],
  ['true', [{ data: [] }, false], undefined],
  ['true', [null, true], undefined],
])('with USE_REGEX_SERVICE %s and the response %j, the policy is %s', async (useService, answer, policy) => {
  // The mock hands the row's two values to the callback, which `toPromise` turns into the answer
  // and the error flag.
  jest.spyOn(passwordPolicy, 'obtenerPoliticasPassword').mockImplementation(async (callback) => callback(...answer));
  const parameters = { USE_REGEX_SERVICE: useService, REGEX_PASS_POLITICS: 'parameter' };
  expect(await loadPasswordPolicy((name) => parameters[name as keyof typeof parameters])).toBe(policy);
});
