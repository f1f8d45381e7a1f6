import { type RefObject, useEffect, useRef } from 'react';
import { Platform, type View } from 'react-native';

import { leadTo } from './leadTo';

/** For what opens a window. An iPhone does not lead VoiceOver back to it, as others do with their screen readers. */
export function useWayBack(isOpen: boolean): RefObject<View | null> {
  const opener = useRef<View>(null);
  useEffect(() => {
    const { current } = opener;
    if (isOpen && Platform.OS === 'ios') return () => leadTo(current);
  }, [isOpen]);
  return opener;
}
