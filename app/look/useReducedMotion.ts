import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

import { createChanges } from '@/platform/changes';

// Until the phone has answered, nothing moves.
let isReduced = true;
const { subscribe, announce } = createChanges();

function change(isReducedNow: boolean) {
  isReduced = isReducedNow;
  announce();
}

// Asked for once, so that what appears later knows it from the start.
void AccessibilityInfo.isReduceMotionEnabled().then(change);
AccessibilityInfo.addEventListener('reduceMotionChanged', change);

/** Whether the member has asked the phone for less movement. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
