import 'dayjs/locale/es';

import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Uses Spanish month names, whatever the phone's language. */
export const inSpanish = (day: Dayjs, format: string): string => day.locale('es').format(format);

/**
 * Returns the day at the beginning of the insurer's timestamp, or undefined if there is none. Without the time, it is
 * the same day in every time zone.
 */
export function birthDay(text?: string): Dayjs | undefined {
  const day = dayjs(String(text ?? '').slice(0, 10), 'YYYY-MM-DD', true);
  return day.isValid() ? day : undefined;
}
