/**
 * Calls `onAction(false)` once nobody has used the app for that long, and `onAction(true)` when somebody does again.
 * Time is taken from the clock, because timers stand still while the app is in the background.
 */
export function watchIdleTime(limit: number, onAction: (active: boolean) => void) {
  let lastActivity = Date.now();
  let isIdle = false;
  let timer: ReturnType<typeof setTimeout>;

  function check() {
    clearTimeout(timer);
    if (isIdle) return;
    const left = lastActivity + limit - Date.now();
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
    if (!isIdle) return;
    isIdle = false;
    onAction(true);
    check();
  }

  check();
  return { check, noteActivity, stop: () => clearTimeout(timer) };
}
