import { DEVICE_LOCAL, lengthError, MESSAGES } from '../forms';

export const requirements = [
  {
    flag: 'lowerAndUpperCase',
    text: 'Minúsculas y Mayúsculas',
    isMet: (password: string) => /[a-z]/.test(password) && /[A-Z]/.test(password),
  },
  { flag: 'hasNumber', text: 'Número (0-9)', isMet: (password: string) => /[0-9]/.test(password) },
  {
    flag: 'specialCharacter',
    text: 'Carácter especial (!@$*)',
    isMet: (password: string) => /[!@$*]/.test(password),
  },
  { flag: 'minimumLengthOf10', text: 'Al menos 10 caracteres', isMet: (password: string) => password.length >= 10 },
] as const;

type Flag = (typeof requirements)[number]['flag'];

/** Ignores `_policies`, which describes the rules to the member. */
export const validatePoliciesPassword = (_policies?: readonly string[]) => ({
  validate: (password: string) =>
    Object.fromEntries(requirements.map(({ flag, isMet }) => [flag, isMet(password)])) as Record<Flag, boolean>,
});

/** Returns an empty string if the password is valid. */
export function findPasswordError(password: string): string {
  const { required, minlength: unsafe } = MESSAGES[DEVICE_LOCAL];
  if (password === '') return required;
  if (Object.values(validatePoliciesPassword().validate(password)).includes(false)) return unsafe;
  // The password field of "Login" has the same limit.
  return lengthError(password, 50);
}
