/**
 * Moves a date by months ("m"), years ("y") or days ("d") and answers that same date. A day that the
 * target month lacks runs over into the next one.
 */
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

const HOUR = 60 * 60 * 1000;

/** The present day in Colombia, as YYYY-MM-DD. */
const today = () => new Date(Date.now() - 5 * HOUR).toISOString().slice(0, 10);

/**
 * Whether what ends then is still in force. It is until the end of the day with which the text begins, whatever time
 * follows, and without an end for good.
 */
export const isValidFecha = (fechaFin?: string | null): boolean =>
  !fechaFin || (/^\d{4}-\d\d-\d\d/.exec(fechaFin)?.[0] ?? '') >= today();
