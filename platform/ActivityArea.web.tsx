import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ActivityAreaProps } from './ActivityArea';

// Mouse movements don't count: browsers also report them when the page scrolls under a resting mouse.
const ACTIVITY_EVENTS = ['pointerdown', 'touchmove', 'wheel', 'keydown'];

/** Listens on the whole page, because modals are rendered outside this component. */
export function ActivityArea({ onActivity, children }: ActivityAreaProps) {
  useEffect(() => {
    ACTIVITY_EVENTS.forEach((event) => window.addEventListener(event, onActivity, { capture: true, passive: true }));
    return () => ACTIVITY_EVENTS.forEach((event) => window.removeEventListener(event, onActivity, { capture: true }));
  }, [onActivity]);

  return (
    <View role="main" style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
