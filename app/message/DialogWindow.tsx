/*
 * Draws a card in the middle of a darkened screen, in a window of its own. The layers decide who
 * gets a press: the area for presses outside lies beneath, and the layer that centres the card
 * lets presses beside the card through to it. The card itself keeps those that land on it.
 */
import { use } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { PressArea } from '@/design-system/PressArea';

import { AppModal, type AppModalProps, colores } from '../ui';

interface DialogWindowProps extends Pick<AppModalProps, 'topic' | 'animationType' | 'onRequestClose' | 'children'> {
  isOpen: boolean;
  /**
   * The id of the element whose text names the dialog to screen readers.
   */
  labelledBy: string;
  /** The dialog also needs a close button, for screen readers. */
  onPressOutside?: () => void;
}

export function DialogWindow({ isOpen, labelledBy, onPressOutside, children, ...others }: DialogWindowProps) {
  // Goes into the padding of the backdrop, so the card keeps clear of the system's bars while the
  // dark colour still reaches the edges.
  const insets = use(SafeAreaInsetsContext);
  return (
    <AppModal visible={isOpen} transparent aria-labelledby={labelledBy} {...others}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.backdrop, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}>
        {onPressOutside && <PressArea aria-hidden onPress={onPressOutside} style={StyleSheet.absoluteFill} />}
        <KeyboardAvoidingView behavior="padding" style={styles.middle}>
          <View accessibilityViewIsModal style={styles.card}>
            {children}
          </View>
        </KeyboardAvoidingView>
      </View>
    </AppModal>
  );
}

/**
 * `flexShrink` keeps a card with long content within the space that is left, also above the
 * keyboard, so that the content has to scroll inside it.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colores.negro.negro50 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  card: {
    flexShrink: 1,
    width: '90%',
    maxWidth: 480,
    marginVertical: 8,
    borderRadius: 8,
    backgroundColor: colores.blanco.blanco100,
    overflow: 'hidden',
  },
});
