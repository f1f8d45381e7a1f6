/*
 * Wraps the middle part of a dialog in a scroll view and measures whether its content overflows.
 * The result decides which keyboard scrolling properties the view gets, and the dialog's context
 * decides the padding.
 */
import { use, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { keyboardScrollProps } from '../keyboardScrollProps';
import { ModalContext } from './ModalContext';

export function ModalContent({ children }: { children?: ReactNode }) {
  const [{ fullScreen }] = use(ModalContext);
  // Both heights start at 0, so nothing counts as overflowing before the first measurement.
  // Content of 900 in a view of 500 overflows, content of 300 doesn't.
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...keyboardScrollProps(wholeHeight > visibleHeight)}
      onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setWholeHeight(height)}
      style={[styles.body, fullScreen && styles.fullScreenBody]}
      contentContainerStyle={fullScreen && styles.fullScreenContent}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The full-screen panel has no padding of its own, so the body adds it at the sides, and the end
 * of the content gets its space inside the scrolled area.
 */
const styles = StyleSheet.create({
  body: { marginVertical: 25 },
  fullScreenBody: { paddingHorizontal: 20 },
  fullScreenContent: { paddingBottom: 25 },
});
