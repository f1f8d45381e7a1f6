import dayjs from 'dayjs';

import { fillText } from '@/core/constants';
import { getValueFromAsyncStorage, numberParameter, parameter, setValueToAsyncStorage } from '@/core/store';

const DISMISSED = 'noModalDaysExpired';
const today = () => dayjs().format('YYYY-MM-DD');

/** What to tell a member whose password expires soon. Nothing on a day on which the member has dismissed it. */
export async function expiryWarning(): Promise<string | undefined> {
  const [days, dismissedOn] = await Promise.all(['valityDays', DISMISSED].map(getValueFromAsyncStorage));
  // What is no number is never few, nor is any number without the parameter.
  const isSoon = Number.parseFloat(days) <= numberParameter('LAST_DAYS');
  if (!isSoon || dismissedOn === today()) return undefined;
  return fillText(parameter('MSG_PASSWORD_WILL_EXPIRE_SOON'), [['{1}', days]]);
}

export const dismissExpiryWarning = (): Promise<void> => setValueToAsyncStorage(DISMISSED, today());
