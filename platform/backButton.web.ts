/** Marks a history entry that the app adds after the page's own, so that "back" stays within the app. */
const HISTORY_GUARD = 'ahead';

const entriesBeforePage = history.length - (history.state === HISTORY_GUARD ? 2 : 1);

/** Call this after a frame opens another page. Otherwise, "back" would return to the frame's previous page. */
export const pushHistoryGuard = () => history.pushState(HISTORY_GUARD, '');

/** A modal that is still opening has no role yet, and ignores the Escape key. */
const isModalOpening = () => document.querySelector('[aria-modal=true]:not([role])') !== null;

/** Modals close on Escape, and stop the event before it reaches `window`. Returns whether one was open. */
function closeModal(): boolean {
  let isHandled = true;
  const onUnhandled = () => {
    isHandled = false;
  };
  window.addEventListener('keyup', onUnhandled, { once: true });
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  window.removeEventListener('keyup', onUnhandled);
  return isHandled || isModalOpening();
}

const listeners: (() => boolean)[] = [];

export function onBackButton(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

/** Returns to the page that was open before the app, and skips all history entries that frames have added. */
export const exitApp = (): void => history.go(entriesBeforePage - history.length);

if (history.state !== HISTORY_GUARD) pushHistoryGuard();

window.addEventListener('popstate', () => {
  pushHistoryGuard();
  if (!closeModal() && !listeners.toReversed().some((listener) => listener())) exitApp();
});
