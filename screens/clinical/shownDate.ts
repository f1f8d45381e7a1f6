import dayjs from 'dayjs';

/** A moment that a service has told, as members read it; nothing for one that can't be read. */
export function shownDate(moment: string | undefined, format = 'DD/MM/YYYY'): string {
  const date = dayjs(moment ?? '');
  return date.isValid() ? date.format(format) : '';
}
