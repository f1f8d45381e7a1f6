import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { createEmitter } from '@/platform/emitter';

// There are no animations until the phone has reported its settings.
const reasons = { setting: true, voiceOver: Platform.OS === 'ios' };
const { subscribe, emit } = createEmitter();

const updateReason = (reason: keyof typeof reasons) => (isActive: boolean) => {
  reasons[reason] = isActive;
  emit();
};

// Read once for the whole app, so that components know the setting from their first render.
void AccessibilityInfo.isReduceMotionEnabled().then(updateReason('setting'));
AccessibilityInfo.addEventListener('reduceMotionChanged', updateReason('setting'));
if (Platform.OS === 'ios') {
  // VoiceOver enters a modal as soon as it appears, and does not find elements that are still moving into place.
  void AccessibilityInfo.isScreenReaderEnabled().then(updateReason('voiceOver'));
  AccessibilityInfo.addEventListener('screenReaderChanged', updateReason('voiceOver'));
}

export const useReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => reasons.setting || reasons.voiceOver);
