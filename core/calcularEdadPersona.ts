const YEAR = 365 * 24 * 60 * 60 * 1000;

/** Age in whole years of 365 days; none without a readable date. */
export function calcularEdadPersona(birthDate?: string): number | undefined {
  const age = Math.floor(Math.abs(Date.now() - Date.parse(birthDate ?? '')) / YEAR);
  return Number.isNaN(age) ? undefined : age;
}
