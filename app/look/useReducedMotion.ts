import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { createChanges } from '@/platform/changes';

const { subscribe, announce } = createChanges();

/** A setting of the phone, asked for once, so that what appears later knows it from the start. */
function setting(ask: () => Promise<boolean>, change: 'reduceMotionChanged' | 'screenReaderChanged') {
  // Until the phone has answered, nothing moves.
  const state = { isOn: true };
  const set = (isOn: boolean) => {
    state.isOn = isOn;
    announce();
  };
  void ask().then(set);
  AccessibilityInfo.addEventListener(change, set);
  return state;
}

const reduceMotion = setting(AccessibilityInfo.isReduceMotionEnabled, 'reduceMotionChanged');
/** It is led into a window as that appears, and finds nothing there that is still on its way. */
const voiceOver = Platform.OS === 'ios' && setting(AccessibilityInfo.isScreenReaderEnabled, 'screenReaderChanged');

/** Whether the member has asked the phone for less movement, or an iPhone reads to her. */
export const useReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => reduceMotion.isOn || (voiceOver && voiceOver.isOn));
