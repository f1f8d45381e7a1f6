/*
 * Listens for the back button only while its screen is in front; `useEffectEvent` lets a press
 * call the latest `onBack` without subscribing again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onBackButton } from '@/platform/backButton';

export function useBackButton(onBack: () => void): void {
  const isInFront = useIsFocused();
  const press = useEffectEvent(onBack);

  useEffect(() => {
    if (!isInFront) return;
    return onBackButton(() => {
      press();
      return true;
    });
  }, [isInFront]);
}
