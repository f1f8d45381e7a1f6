import { setObjectFromAsyncStorage } from '@/core/store';

/** A clock can go back by itself, as when the network sets it, but not further than that. In milliseconds. */
const CLOCK_TOLERANCE_MS = 60000;

/** Whether the clock was set back to before that moment: nobody knows then how long ago it was. */
export const wasClockSetBack = (moment: number): boolean => Date.now() < moment - CLOCK_TOLERANCE_MS;

/** A finger that moves tells it dozens of times a second. */
const SAVE_INTERVAL_MS = 5000;

let noted = 0;

/** Notes for the next start when the app was last used. */
function saveLastUse(now: number) {
  if (Math.abs(now - noted) < SAVE_INTERVAL_MS) return;
  noted = now;
  void setObjectFromAsyncStorage('lastUse', now);
}

/**
 * Calls `onAction(false)` once nobody has used the app for that long, and `onAction(true)` when somebody does again.
 * Time is taken from the clock, because timers stand still while the app is in the background. One that was set back
 * ends the wait.
 */
export function watchIdleTime(limit: number, onAction: (active: boolean) => void) {
  let lastActivity = Date.now();
  let isIdle = false;
  let timer: ReturnType<typeof setTimeout>;

  function check() {
    clearTimeout(timer);
    if (isIdle) return;
    const left = wasClockSetBack(lastActivity) ? 0 : lastActivity + limit - Date.now();
    if (left > 0) {
      timer = setTimeout(check, left);
    } else {
      isIdle = true;
      onAction(false);
    }
  }

  function noteActivity() {
    // A touch can arrive before anything else has noticed how much time has passed.
    check();
    lastActivity = Date.now();
    saveLastUse(lastActivity);
    if (!isIdle) return;
    isIdle = false;
    onAction(true);
    check();
  }

  check();
  return { check, noteActivity, stop: () => clearTimeout(timer) };
}
