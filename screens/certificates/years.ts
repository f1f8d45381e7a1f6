/** Returns NaN if there is no date. */
export const yearOf = (date?: string): number => Number.parseInt(String(date).slice(0, 4), 10);

export const lastYearOf = (end?: string): number => (end ? yearOf(end) : Infinity);
