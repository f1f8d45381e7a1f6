/*
 * Formats a moment for display, giving '' if it is missing or invalid.
 */
import dayjs from 'dayjs';

export function formatDate(moment: string | undefined, format = 'DD/MM/YYYY'): string {
  // `dayjs(undefined)` would mean now, while '' is invalid.
  const date = dayjs(moment ?? '');
  return date.isValid() ? date.format(format) : '';
}
