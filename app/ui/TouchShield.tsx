import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { createEmitter } from '@/platform/emitter';

/** Longer than the pause within a double tap, in milliseconds. */
export const DOUBLE_TAP_MS = 400;

let timer: ReturnType<typeof setTimeout> | undefined;
/** When a shield or a loading cover has last taken a touch. */
let touchedAt = -DOUBLE_TAP_MS;
const { subscribe, announce } = createEmitter();

function setTimer(next: typeof timer) {
  clearTimeout(timer);
  timer = next;
  announce();
}

/** To be called when a window opens or has closed, or the route has changed. `entry`: how long that takes to be seen. */
export function blockTouches(entry = 0) {
  const lower = () => setTimer(undefined);
  // A hand that trembles taps a third time.
  setTimer(
    setTimeout(() => (isTapping() ? setTimer(setTimeout(lower, DOUBLE_TAP_MS)) : lower()), entry + DOUBLE_TAP_MS),
  );
}

const isTapping = () => performance.now() - touchedAt < DOUBLE_TAP_MS;

export const noteTouch = () => {
  touchedAt = performance.now();
};

/** To be called when a loading cover has gone. */
export const shieldFromTapping = () => {
  if (isTapping()) blockTouches();
};

/**
 * Takes the second half of a double tap, which would press what has come to light with the first. It covers what it
 * stands in: the screens and each window have one.
 */
export function TouchShield() {
  const isUp = useSyncExternalStore(subscribe, () => timer !== undefined);
  return isUp && <View aria-hidden onTouchStart={noteTouch} style={styles.shield} />;
}

const styles = StyleSheet.create({
  // In a browser a window that is closing lets touches through to its card. Headers have a `zIndex`, too.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
