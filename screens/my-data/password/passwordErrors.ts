import { Validator } from '@/app/forms';
import { findPasswordError } from '@/app/password';
import { parameter } from '@/core/store';

export interface PasswordChange {
  current: string;
  next: string;
  confirmation: string;
}

const firstError = (value: string, rules: Parameters<typeof Validator.validate>[1]) =>
  Validator.validate(value, { required: true, ...rules }).errorMessage;

function nextError({ current, next }: PasswordChange): string {
  if (/\s/.test(next)) return 'Tu contraseña no puede contener espacios en blanco';
  if (next !== '' && next === current) return parameter('MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY');
  return findPasswordError(next);
}

function confirmationError({ next, confirmation }: PasswordChange, identification: string): string {
  if (confirmation !== '' && confirmation !== next) return 'Las contraseñas no coinciden. Vuelve a intentarlo.';
  return firstError(confirmation, {
    equalsIdentification: identification,
    textUppercase: true,
    textContainsNumbers: true,
    minlength: 8,
    maxlength: 50,
  });
}

export const passwordErrors = (change: PasswordChange, identification: string) => ({
  current: firstError(change.current, { equalsIdentification: identification, maxlength: 50 }),
  next: nextError(change),
  confirmation: confirmationError(change, identification),
});
