/*
 * Checks that a period spans 1 to 12 calendar months, counting both the first and the last.
 */
import dayjs from 'dayjs';

const MAX_MONTHS = 12;

export function rangeError({ start, end }: { start: string; end: string }): 'error_mv044' | 'error_mv045' | undefined {
  const months = dayjs(end).startOf('month').diff(dayjs(start).startOf('month'), 'month') + 1;
  if (months < 1) return 'error_mv045';
  return months > MAX_MONTHS ? 'error_mv044' : undefined;
}
