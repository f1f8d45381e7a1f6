import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { createEmitter } from '@/platform/emitter';

/** Slightly longer than the pause between the taps of a double tap. */
export const DOUBLE_TAP_MS = 400;

let timer: ReturnType<typeof setTimeout> | undefined;
/** When a shield or a loading cover last received a touch. */
let touchedAt = -DOUBLE_TAP_MS;
const { subscribe, emit } = createEmitter();

function setTimer(next: typeof timer) {
  clearTimeout(timer);
  timer = next;
  emit();
}

/**
 * Ignores touches until a double tap would be over. Call this when new content appears under the member's finger.
 * `transitionMs` is the time until that content is visible.
 */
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

const isTapping = () => performance.now() - touchedAt < DOUBLE_TAP_MS;

export const recordTouch = () => {
  touchedAt = performance.now();
};

/** Call this when a loading cover disappears. */
export const blockTouchesIfTapping = () => {
  if (isTapping()) blockTouches();
};

/**
 * Catches the second half of a double tap, which would otherwise press whatever the first tap has revealed. The shield
 * covers its parent: there is one over the screens, and one in each modal.
 */
export function TouchShield() {
  const isActive = useSyncExternalStore(subscribe, () => timer !== undefined);
  return isActive && <View aria-hidden onTouchStart={recordTouch} style={styles.shield} />;
}

const styles = StyleSheet.create({
  // In browsers, a closing modal ignores touches, except on content that sets its own `pointerEvents`. The shield has
  // to cover that content, and also headers, which have a `zIndex`.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
});
