import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the member has asked the phone for less movement. Until the phone has answered, nothing moves. */
export function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(true);

  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setReduced);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => subscription.remove();
  }, []);

  return isReduced;
}
