import { AppState, type AppStateStatus, Platform } from 'react-native';

/**
 * Calls the listener when the app has gone to the background (false) and when it is back (true).
 * A system dialog over the app is neither. Answers the function that ends it.
 */
export function onAppState(listener: (isInFront: boolean) => void): () => void {
  let wasInFront = AppState.currentState !== 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'inactive') return;
    const isInFront = state === 'active';
    if (isInFront !== wasInFront) listener(isInFront);
    wasInFront = isInFront;
  });
  return () => subscription.remove();
}

const INACTIVE_STATES: readonly AppStateStatus[] = ['background', 'inactive'];

/** Ends once nothing of the system or of another app is in front of this one. */
export const waitUntilActive = () =>
  new Promise<void>((resolve) => {
    if (!INACTIVE_STATES.includes(AppState.currentState)) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/**
 * Calls `onEnd` after so many milliseconds, unless the returned function is called first. Phones stop timers in the
 * background and fire all overdue ones on return, so the time starts again when the app returns to the foreground.
 */
export function startTimeLimit(milliseconds: number, onEnd: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopListening = () => {};
  const stop = () => {
    clearTimeout(timer);
    stopListening();
  };
  const restart = (isInFront: boolean) => {
    clearTimeout(timer);
    if (!isInFront) return;
    timer = setTimeout(() => {
      stop();
      onEnd();
    }, milliseconds);
  };
  // In a browser, timers and requests go on while the page is hidden.
  const isPhone = Platform.OS !== 'web';
  restart(!isPhone || AppState.currentState !== 'background');
  if (isPhone) stopListening = onAppState(restart);
  return stop;
}
