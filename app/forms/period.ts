import dayjs, { type Dayjs } from 'dayjs';

/** The days for which a list is shown. */
export interface Period {
  /** The beginning of the first one. */
  start: Dayjs;
  /** The end of the last one. */
  end: Dayjs;
}

const DAY = 'DD/MM/YYYY';

export const periodText = ({ start, end }: Period) => `${start.format(DAY)} - ${end.format(DAY)}`;

/** A moment that a service has told, as members read it; nothing for one that can't be read. */
export function shownDate(moment: string | undefined, format = DAY): string {
  const date = dayjs(moment ?? '');
  return date.isValid() ? date.format(format) : '';
}
