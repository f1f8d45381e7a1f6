let last = 0;

/** The monotonic clock in milliseconds. Browsers round it, so that a reading once given out is stepped past. */
export function clockReading(): string {
  last = Math.max(performance.now(), last + 0.001);
  return String(last);
}
