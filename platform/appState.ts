import { AppState, type AppStateStatus, Platform } from 'react-native';

/** System dialogs over the app don't count as leaving it. */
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

export const waitUntilActive = () =>
  new Promise<void>((resolve) => {
    if (!INACTIVE_STATES.includes(AppState.currentState)) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** Phones pause timers in the background and fire overdue ones on return, so the limit starts again then. */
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
  // In a browser, timers and requests continue while the page is hidden.
  const isPhone = Platform.OS !== 'web';
  restart(!isPhone || AppState.currentState !== 'background');
  if (isPhone) stopListening = onAppState(restart);
  return stop;
}
