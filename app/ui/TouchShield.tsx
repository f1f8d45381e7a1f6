import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { createEmitter } from '@/platform/emitter';

export const DOUBLE_TAP_MS = 400;

let timer: ReturnType<typeof setTimeout> | undefined;
let lastTouchAt = -DOUBLE_TAP_MS;
const { subscribe, emit } = createEmitter();

function setTimer(next: typeof timer) {
  clearTimeout(timer);
  timer = next;
  emit();
}

/** Call this when new content appears under the member's finger, so that a double tap doesn't press it. */
export function blockTouches(transitionMs = 0) {
  const removeShield = () => setTimer(undefined);
  // If the member is still tapping, for example with trembling hands, the shield stays a little longer.
  setTimer(
    setTimeout(
      () => (isTapping() ? setTimer(setTimeout(removeShield, DOUBLE_TAP_MS)) : removeShield()),
      transitionMs + DOUBLE_TAP_MS,
    ),
  );
}

const isTapping = () => performance.now() - lastTouchAt < DOUBLE_TAP_MS;

export const recordTouch = () => {
  lastTouchAt = performance.now();
};

export const blockTouchesIfTapping = () => {
  if (isTapping()) blockTouches();
};

/** Covers its parent. There is one over the screens, and one in each modal. */
export function TouchShield() {
  const isActive = useSyncExternalStore(subscribe, () => timer !== undefined);
  return isActive && <View aria-hidden onTouchStart={recordTouch} style={styles.shield} />;
}

const styles = StyleSheet.create({
  // In browsers, a closing modal ignores touches, except on content that sets its own `pointerEvents`. The shield has
  // to cover that content, and also headers, which have a `zIndex`.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
