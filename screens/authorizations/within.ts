import type { Dayjs } from 'dayjs';

import type { Period } from '@/app/forms';

/** The requests of some days, or all of them. One without a date is of no day. */
export const within = <Entry extends { fechaSolicitud?: Dayjs }>(entries: Entry[] | undefined, period?: Period) =>
  period
    ? entries?.filter(({ fechaSolicitud: day }) => day && !day.isBefore(period.start) && !day.isAfter(period.end))
    : entries;
