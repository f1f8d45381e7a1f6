import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ActivityAreaProps } from './ActivityArea';

// A mouse that only moves is left out: the browser reports that also when the page moves under a resting one.
const signs = ['pointerdown', 'touchmove', 'wheel', 'keydown'];

/** The whole page counts, since windows over the app lie outside of the area's element. */
export function ActivityArea({ onActivity, children }: ActivityAreaProps) {
  useEffect(() => {
    signs.forEach((sign) => window.addEventListener(sign, onActivity, { capture: true, passive: true }));
    return () => signs.forEach((sign) => window.removeEventListener(sign, onActivity, { capture: true }));
  }, [onActivity]);

  // All that is outside of windows and dialogs is the page's main part to screen readers.
  return (
    <View role="main" style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
