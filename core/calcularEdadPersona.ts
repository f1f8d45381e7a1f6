/**
 * Turns a birth date string into whole years of 365 days, so leap days bring each birthday
 * slightly forward.
 */
const YEAR_MS = 365 * 24 * 60 * 60 * 1000;

export function calcularEdadPersona(birthDate?: string): number | undefined {
  // A missing date becomes an empty string, which parses to NaN; NaN passes through the arithmetic
  // and is turned into undefined below.
  const age = Math.floor(Math.abs(Date.now() - Date.parse(birthDate ?? '')) / YEAR_MS);
  return Number.isNaN(age) ? undefined : age;
}
