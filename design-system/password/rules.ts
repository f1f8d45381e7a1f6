/**
 * Holds the password checks and the table that gives each an ID and a label. The checks are
 * independent, so a password can break several at once.
 */
export const hasUpperCase = (password: string) => /[A-Z]/.test(password);
export const hasLowerCase = (password: string) => /[a-z]/.test(password);
export const hasNumber = (password: string) => /[0-9]/.test(password);
/**
 * The hyphen comes last in the set, so it stands for itself and not for a range. The label in the
 * table lists the same characters and has to change with it.
 */
export const hasSpecialCaracters = (password: string) => /[!*@$=?.-]/.test(password);
/**
 * The dot excludes line breaks, so a password that contains one fails at any length.
 */
export const hasMinimumLenghtOf10 = (password: string) => /^.{10,}$/.test(password);

/**
 * The IDs serve as React keys and have to stay unique. The order is the display order.
 */
export const rules = [
  { id: 'UpperCase', label: 'Mayúsculas', isMet: hasUpperCase },
  { id: 'lowerCase', label: 'Minúsculas', isMet: hasLowerCase },
  { id: 'hasNumber', label: 'Número(0 - 9)', isMet: hasNumber },
  { id: 'specialCharacter', label: 'Carácter especial (! * @ $ = ? . -)', isMet: hasSpecialCaracters },
  { id: 'minimumLengthOf10', label: 'Al menos 10 caracteres', isMet: hasMinimumLenghtOf10 },
];
