/** The entry of the page's history that lies ahead of the page's own, so that "back" stays within the app. */
const HISTORY_GUARD = 'ahead';

/** How many entries lie before the page's own. */
const before = history.length - (history.state === HISTORY_GUARD ? 2 : 1);

/** To be called after a frame has followed a link, so that the back button is not spent on taking it back. */
export const pushHistoryGuard = () => history.pushState(HISTORY_GUARD, '');

/** One that is still opening has no role yet, and doesn't hear the key. */
const isWindowOpening = () => document.querySelector('[aria-modal=true]:not([role])') !== null;

/** A window over the page takes the press first. It closes on Escape, and keeps the key from going further. */
function isTakenByWindow(): boolean {
  let taken = true;
  const reached = () => {
    taken = false;
  };
  window.addEventListener('keyup', reached, { once: true });
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  window.removeEventListener('keyup', reached);
  return taken || isWindowOpening();
}

const listeners: (() => boolean)[] = [];

/** The browser's back button stands in for the phone's. */
export function onBackButton(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

/** Leaves the page for the one before it, whatever entries frames have added. */
export const exitApp = (): void => history.go(before - history.length);

if (history.state !== HISTORY_GUARD) pushHistoryGuard();

window.addEventListener('popstate', () => {
  pushHistoryGuard();
  if (!isTakenByWindow() && !listeners.toReversed().some((listener) => listener())) exitApp();
});
