/*
 * Checks the validator's rules one by one with a table, then the speed of the e-mail rule and the
 * combination of several rules and fields. Results are compared as whole objects, so the exact
 * messages, including their trailing spaces, are part of what is tested.
 */
import { type RuleSet, Validator } from './Validator';

const passes = { errorMessage: '', error: false };
const fails = (errorMessage: string) => ({ errorMessage, error: true });

const required = fails('Campo requerido. ');
const tooLong = fails('El numero de caracteres supera el limite permitido. ');
const unsafe = fails('Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo. ');

// Each row has a name, the rules, the accepted values, the rejected values and the result expected
// for the rejected ones. Short texts such as 'corta' pass the rules on letter case and digits.
test.each<[string, RuleSet, unknown[], unknown[], object]>([
  ['required', { required: false }, [' a '], ['', '  ', undefined], required],
  ['letters', { letters: true }, ['José Ñuño'], ['Ana3', 'Ana-María'], fails('Ingresa solo letras. ')],
  ['alphanumeric', { alphanumeric: true }, ['Calle_5-a'], ['#5'], fails('Ingresa solo letras y/o números')],
  ['numbers', { numbers: true }, ['', '12', '1.5', '.'], ['1.2.3', '-1'], fails('Ingresa solo números. ')],
  ['onlynumbers', { onlynumbers: true }, ['0123'], ['', '1.5'], fails('Ingresa solo números. ')],
  [
    'email',
    { email: true },
    ['ana.p-1@correo.com.co', 'ana@correo.museum'],
    ['ana@correo', 'ana@correo.c', 'ana+1@correo.co', 'ana@correo.co '],
    fails('El formato de correo es incorrecto. '),
  ],
  ['date', { date: 'DD/MM/YYYY' }, ['05/03/2024'], ['hoy'], fails('El campo {0} debe ser una fecha ({1}). ')],
  ['minlength', { minlength: 8 }, ['123456789'], ['12345678'], unsafe],
  ['maxlength', { maxlength: 20 }, ['x'.repeat(20)], ['x'.repeat(21)], tooLong],
  [
    'confirm_password',
    { confirm_password: 'Clave' },
    ['Clave'],
    ['clave'],
    fails('La contraseña actual no coincide. Verifica y vuelve a intentarlo.'),
  ],
  ['equalsIdentification', { equalsIdentification: 123 }, ['', '1234'], ['123'], unsafe],
  ['checkBoxes', { checkBoxes: true }, [true], [false], fails('Selecciona al menos un canal de contacto. ')],
  ['textUppercase', { textUppercase: true }, ['corta', 'con Ñ larga'], ['todo pequeño'], unsafe],
  ['textLowerCase', { textLowerCase: true }, ['CORTA', 'LARGA ñ'], ['TODO GRANDE'], unsafe],
  ['textContainsNumbers', { textContainsNumbers: true }, ['corta', 'larga con 1'], ['larga sin'], unsafe],
  ['nothing for unknown rules or missing parameters', { minlength: undefined, value: 1, checkNumTarjeta: 1 }, ['', 'x'], [], passes],
])('the validator checks %s', (_name, rules, good, bad, failure) => {
  jest.spyOn(console, 'log').mockImplementation();
  // The value is part of the comparison, so that a failure shows which one caused it.
  for (const value of good) expect([value, Validator.validate(value, rules)]).toEqual([value, passes]);
  for (const value of bad) expect([value, Validator.validate(value, rules)]).toEqual([value, failure]);
});

// The final "!" makes the address invalid only after 20,000 letters, a dot and 200 more. A pattern
// that backtracks heavily would exceed the second.
test('a very long invalid e-mail address is rejected quickly', () => {
  const started = Date.now();
  expect(Validator.validate(`ana@${'aaaa'.repeat(5000)}.${'aaaa'.repeat(50)}!`, { email: true }).error).toBe(true);
  expect(Date.now() - started).toBeLessThan(1000);
});

test('validate returns the first error, and validateAll returns the result of each field, or null if all are valid', () => {
  // The text breaks both rules, with seven characters and a letter, but only one message comes
  // back.
  expect(Validator.validate('123456a', { maxlength: 5, onlynumbers: true })).toEqual(tooLong);

  // For `validateAll`, the value sits among its rules. `validate` ignores names that it does not
  // know, as the table shows for `value`.
  const number = { value: '123', required: true, maxlength: 20 };
  expect(Validator.validateAll({ number })).toBeNull();
  expect(Validator.validateAll({ number, type: { value: '', required: true } })).toEqual({
    number: passes,
    type: required,
  });
});
