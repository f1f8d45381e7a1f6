import 'dayjs/locale/es';

import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** The months are Spanish, whatever language the phone has. */
export const inSpanish = (day: Dayjs, format: string): string => day.locale('es').format(format);

/** The day that the insurer's text begins with, the same in every time zone; nothing where it begins with none. */
export function birthDay(text?: string): Dayjs | undefined {
  const day = dayjs(String(text ?? '').slice(0, 10), 'YYYY-MM-DD', true);
  return day.isValid() ? day : undefined;
}
