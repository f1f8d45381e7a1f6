import 'dayjs/locale/es';

import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

export const inSpanish = (day: Dayjs, format: string): string => day.locale('es').format(format);

/** Ignores the time in the insurer's timestamp, so that the day is the same in every time zone. */
export function birthDay(text?: string): Dayjs | undefined {
  const day = dayjs(String(text ?? '').slice(0, 10), 'YYYY-MM-DD', true);
  return day.isValid() ? day : undefined;
}
