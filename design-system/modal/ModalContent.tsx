import { use, useState, type ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';

import { ModalContext } from './ModalContext';

/** The scrolling body of a dialog. */
export function ModalContent({ children }: { children?: ReactNode }) {
  const [{ fullScreen }] = use(ModalContext);
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  // In a browser the arrow keys scroll only what has the focus.
  const needsFocus = Platform.OS === 'web' && wholeHeight > visibleHeight;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      tabIndex={needsFocus ? 0 : undefined}
      onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setWholeHeight(height)}
      style={[styles.body, fullScreen && styles.fullScreenBody]}
      contentContainerStyle={fullScreen && styles.fullScreenContent}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  body: { marginVertical: 25 },
  fullScreenBody: { paddingHorizontal: 20 },
  fullScreenContent: { paddingBottom: 25 },
});
