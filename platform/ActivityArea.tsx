import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { setSystemScreenOpen } from './systemScreen';

export interface ActivityAreaProps {
  onActivity: () => void;
  children: ReactNode;
}

export function ActivityArea({ onActivity, children }: ActivityAreaProps) {
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', onActivity),
      Keyboard.addListener('keyboardDidHide', onActivity),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [onActivity]);

  const observe = () => {
    // Some document viewers don't report that they have closed. A touch on the app shows that none is open.
    setSystemScreenOpen(false);
    onActivity();
    return false;
  };
  // Android's screen reader clicks without sending touch events. `ViewProps` lacks this handler.
  const clicks = { onClickCapture: observe };
  return (
    <View
      style={styles.area}
      onStartShouldSetResponderCapture={observe}
      onMoveShouldSetResponderCapture={observe}
      {...clicks}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
