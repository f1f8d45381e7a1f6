/** Of a date that begins with it; no number where there is none. */
export const yearOf = (date?: string): number => Number.parseInt(String(date).slice(0, 4), 10);

/** In which a contract ends. One without an end goes on. */
export const lastYearOf = (end?: string): number => (end ? yearOf(end) : Infinity);
