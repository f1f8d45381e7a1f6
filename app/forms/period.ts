import type { Dayjs } from 'dayjs';

/** The days for which a list is shown. */
export interface Period {
  /** The beginning of the first one. */
  start: Dayjs;
  /** The end of the last one. */
  end: Dayjs;
}

const DAY = 'DD/MM/YYYY';

export const periodText = ({ start, end }: Period) => `${start.format(DAY)} - ${end.format(DAY)}`;
