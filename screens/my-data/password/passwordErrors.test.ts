import { type PasswordChange, passwordErrors } from './passwordErrors';

const REQUIRED = 'Campo requerido. ';
const UNSAFE = 'Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo. ';
const BLANK = 'Tu contraseña no puede contener espacios en blanco';
const SAME = 'Tu nueva contraseña no puede ser igual a la anterior. Vuelve a intentarlo.';
const TOO_LONG = 'El numero de caracteres supera el limite permitido. ';
const DIFFERENT = 'Las contraseñas no coinciden. Vuelve a intentarlo.';

const long = 'Otra*Clave2027'.padEnd(51, 'a');
const good = { current: 'Clave*Segura1', next: 'Otra*Clave2027', confirmation: 'Otra*Clave2027' };

test.each<[Partial<PasswordChange>, Partial<PasswordChange>]>([
  [{}, {}],
  [{ current: '', next: '', confirmation: '' }, { current: REQUIRED, next: REQUIRED, confirmation: REQUIRED }],
  [{ current: '1020304050' }, { current: UNSAFE }],
  [{ current: 'a'.repeat(51) }, { current: TOO_LONG }],
  [{ next: 'Otra*Clave', confirmation: 'Otra*Clave' }, { next: UNSAFE, confirmation: UNSAFE }],
  [{ next: long, confirmation: long }, { next: TOO_LONG, confirmation: TOO_LONG }],
  [{ current: good.next }, { next: SAME }],
  [{ current: 'Otra Clave', next: 'Otra Clave', confirmation: '' }, { next: BLANK, confirmation: REQUIRED }],
  [{ next: 'Otra*Clave2028' }, { confirmation: DIFFERENT }],
])('%j has the errors %j', (changes, expected) => {
  const errors = passwordErrors({ ...good, ...changes }, '1020304050');
  expect(errors).toEqual({ current: '', next: '', confirmation: '', ...expected });
});
