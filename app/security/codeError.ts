const CODE_LENGTH = 6;

/** Returns the error message for a one-time code, or undefined if its format is valid. */
export function codeError(code: string): string | undefined {
  if (code.length < CODE_LENGTH) return 'Campo requerido.';
  return /^[0-9]+$/.test(code) ? undefined : 'Ingresa solo números.';
}
