import dayjs from 'dayjs';

/** Formats a date from the insurer. Returns "" if it is missing or invalid. */
export function formatDate(moment: string | undefined, format = 'DD/MM/YYYY'): string {
  const date = dayjs(moment ?? '');
  return date.isValid() ? date.format(format) : '';
}
