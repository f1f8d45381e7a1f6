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

/** Whether what ends then is still in force. Without an end it is. */
export const isValidFecha = (fechaFin?: string | null): boolean => !fechaFin || Date.parse(fechaFin) > Date.now();
