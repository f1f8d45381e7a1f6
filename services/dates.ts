/** Modifies and returns `date`. 31 January plus one month is a day in March. */
export function editarFecha(date: Date, amount: number | string, unit: string): Date {
  const by = Number.parseInt(String(amount), 10);
  switch (unit.toLowerCase()) {
    case 'm':
      date.setMonth(date.getMonth() + by);
      break;
    case 'y':
      date.setFullYear(date.getFullYear() + by);
      break;
    case 'd':
      date.setDate(date.getDate() + by);
      break;
  }
  return date;
}

const HOUR_MS = 60 * 60 * 1000;

/** Today in Colombia, as YYYY-MM-DD. */
const today = () => new Date(Date.now() - 5 * HOUR_MS).toISOString().slice(0, 10);

/** True until the end of the day in Colombia. Ignores a time after the date. */
export const isValidFecha = (fechaFin?: string | null): boolean =>
  !fechaFin || (/^\d{4}-\d\d-\d\d/.exec(fechaFin)?.[0] ?? '') >= today();
