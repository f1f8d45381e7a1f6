import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** The day that the insurer's text begins with, the same in every time zone; nothing where it begins with none. */
export function birthDay(text?: string): dayjs.Dayjs | undefined {
  const day = dayjs(String(text ?? '').slice(0, 10), 'YYYY-MM-DD', true);
  return day.isValid() ? day : undefined;
}
