import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { setSystemScreenOpen } from './systemScreen';

export interface ActivityAreaProps {
  /** Somebody touches the screen, or the keyboard comes or goes. Must not change between renders. */
  onActivity: () => void;
  children: ReactNode;
}

/** Notices whether the app is being used, and takes no touch away from what is inside. */
export function ActivityArea({ onActivity, children }: ActivityAreaProps) {
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', onActivity),
      Keyboard.addListener('keyboardDidHide', onActivity),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [onActivity]);

  const observe = () => {
    // Not all documents say that they have gone, and no touch gets here through one.
    setSystemScreenOpen(false);
    onActivity();
    return false;
  };
  // Android's screen reader presses without a touch. The types of a view know nothing of it.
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
