import { type ReactNode, use, useState } from 'react';
import { KeyboardAvoidingView, Modal, type ModalProps, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { colores } from '../look';

interface DialogWindowProps extends Pick<ModalProps, 'animationType' | 'onShow' | 'onDismiss' | 'onRequestClose'> {
  isOpen: boolean;
  /** The id of the text that names the dialog. */
  labelledBy: string;
  children: ReactNode;
}

/** A white card over the dimmed screen. */
export function DialogWindow({ isOpen, labelledBy, children, ...others }: DialogWindowProps) {
  const insets = use(SafeAreaInsetsContext);
  // The card stays as it was while its window fades.
  const [lastChildren, setLastChildren] = useState(children);
  if (isOpen && lastChildren !== children) setLastChildren(children);

  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-labelledby={labelledBy}
      {...others}
    >
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={[styles.backdrop, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}>
        <KeyboardAvoidingView behavior="padding" style={styles.middle}>
          <View accessibilityViewIsModal style={styles.card}>
            {isOpen ? children : lastChildren}
          </View>
        </KeyboardAvoidingView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colores.negro.negro50 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    flexShrink: 1,
    width: '90%',
    maxWidth: 480,
    marginVertical: 16,
    borderRadius: 8,
    backgroundColor: colores.blanco.blanco100,
    overflow: 'hidden',
  },
});
