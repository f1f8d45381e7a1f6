import { setObjectFromAsyncStorage } from '@/core/store';

/** Phones set their clocks back by themselves, for example to network time, but not by more than this. */
const CLOCK_TOLERANCE_MS = 60000;

export const wasClockSetBack = (moment: number): boolean => Date.now() < moment - CLOCK_TOLERANCE_MS;

/** A moving finger reports activity dozens of times a second, so saves are throttled. */
const SAVE_INTERVAL_MS = 5000;

let savedAt = 0;

/** At the next start, this time shows whether the clock was set back. */
function saveLastUse(now: number) {
  if (Math.abs(now - savedAt) < SAVE_INTERVAL_MS) return;
  savedAt = now;
  void setObjectFromAsyncStorage('lastUse', now);
}

/** Timers stop in the background, so the clock decides. If it has been set back, the limit counts as reached. */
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
    // After time in the background, a touch can arrive before anything else has checked the clock.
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
