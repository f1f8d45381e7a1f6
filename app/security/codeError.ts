/**
 * Checks the length first, then that there are only digits.
 */
const CODE_LENGTH = 6;

export function codeError(code: string): string | undefined {
  if (code.length < CODE_LENGTH) return 'Campo requerido.';
  return /^[0-9]+$/.test(code) ? undefined : 'Ingresa solo números.';
}
