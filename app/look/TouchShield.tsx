import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the pause within a double tap, in milliseconds. */
const PAUSE = 400;

let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setTimer(next: typeof timer) {
  clearTimeout(timer);
  timer = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** To be called when a window has opened or closed, or the route has changed. */
export const shieldScreen = () => setTimer(setTimeout(() => setTimer(undefined), PAUSE));

/**
 * Takes the second half of a double tap, which would press what has come to light with the first. It covers what it
 * stands in: the screens and each window have one.
 */
export function TouchShield() {
  const isUp = useSyncExternalStore(subscribe, () => timer !== undefined);
  return isUp && <View aria-hidden style={StyleSheet.absoluteFill} />;
}
