let last = 0;

/** Returns the monotonic time in milliseconds. Browsers round it, so a repeated value is increased to stay unique. */
export function clockReading(): string {
  last = Math.max(performance.now(), last + 0.001);
  return String(last);
}
