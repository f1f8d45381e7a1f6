const LENGTH = 6;

/** What is wrong with a typed one-time code, to be shown under its boxes. */
export function codeError(code: string): string | undefined {
  if (code.length < LENGTH) return 'Campo requerido.';
  return /^[0-9]+$/.test(code) ? undefined : 'Ingresa solo números.';
}
