import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { createEmitter } from '@/platform/emitter';

// Until the phone has answered, nothing moves.
const reasons = { setting: true, voiceOver: Platform.OS === 'ios' };
const { subscribe, announce } = createEmitter();

const hear = (reason: keyof typeof reasons) => (isThere: boolean) => {
  reasons[reason] = isThere;
  announce();
};

// Asked for once, so that what appears later knows it from the start.
void AccessibilityInfo.isReduceMotionEnabled().then(hear('setting'));
AccessibilityInfo.addEventListener('reduceMotionChanged', hear('setting'));
if (Platform.OS === 'ios') {
  // VoiceOver is led into a window as that appears, and finds nothing there that is still on its way.
  void AccessibilityInfo.isScreenReaderEnabled().then(hear('voiceOver'));
  AccessibilityInfo.addEventListener('screenReaderChanged', hear('voiceOver'));
}

/** Whether the member has asked the phone for less movement, or an iPhone reads to her. */
export const useReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => reasons.setting || reasons.voiceOver);
