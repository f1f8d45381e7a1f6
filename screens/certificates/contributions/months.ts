import dayjs from 'dayjs';

const LONGEST = 12;

/** The message that says what is wrong with a range of whole months, if anything. */
export function rangeError({ start, end }: { start: string; end: string }): 'error_mv044' | 'error_mv045' | undefined {
  const months = dayjs(end).startOf('month').diff(dayjs(start).startOf('month'), 'month') + 1;
  if (months < 1) return 'error_mv045';
  return months > LONGEST ? 'error_mv044' : undefined;
}
