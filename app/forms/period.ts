import type { Dayjs } from 'dayjs';

export interface Period {
  /** The start of the first day. */
  start: Dayjs;
  /** The end of the last day. */
  end: Dayjs;
}

const DAY = 'DD/MM/YYYY';

export const periodText = ({ start, end }: Period) => `${start.format(DAY)} - ${end.format(DAY)}`;
