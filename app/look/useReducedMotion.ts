import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

// Until the phone has answered, nothing moves.
let isReduced = true;
const listeners = new Set<() => void>();

function change(isReducedNow: boolean) {
  isReduced = isReducedNow;
  listeners.forEach((listener) => listener());
}

// Asked for once, so that what appears later knows it from the start.
void AccessibilityInfo.isReduceMotionEnabled().then(change);
AccessibilityInfo.addEventListener('reduceMotionChanged', change);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether the member has asked the phone for less movement. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
