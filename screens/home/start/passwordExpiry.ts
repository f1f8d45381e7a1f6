/*
 * Decides whether to warn that the password expires soon, and remembers a dismissal for the rest
 * of the day.
 */
import dayjs from 'dayjs';

import { fillText } from '@/core/constants';
import { getValueFromAsyncStorage, numberParameter, parameter, setValueToAsyncStorage } from '@/core/store';

const DISMISSED_KEY = 'noModalDaysExpired';
/**
 * Uses the device's local date, so a dismissed warning can return after local midnight.
 */
const today = () => dayjs().format('YYYY-MM-DD');

export async function expiryWarning(): Promise<string | undefined> {
  // The keys must keep the order of the names on the left.
  const [days, dismissedOn] = await Promise.all(['valityDays', DISMISSED_KEY].map(getValueFromAsyncStorage));
  // A missing or invalid number becomes NaN, which makes the comparison false.
  const isSoon = Number.parseFloat(days) <= numberParameter('LAST_DAYS');
  if (!isSoon || dismissedOn === today()) return undefined;
  return fillText(parameter('MSG_PASSWORD_WILL_EXPIRE_SOON'), [['{1}', days]]);
}

export const dismissExpiryWarning = (): Promise<void> => setValueToAsyncStorage(DISMISSED_KEY, today());
