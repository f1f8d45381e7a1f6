/*
 * Draws a dialog over a dimmed backdrop, either as a centred panel or filling the screen. It holds
 * the open and full-screen state and shares it, with a setter, through `ModalContext`, so that the
 * header can hide the dialog and the content can adapt its padding. The title's ID goes down
 * through a second context and comes back as the dialog's accessible label. A press outside the
 * panel and the platform's close request go to the parent and leave the local state as it is.
 */
import { use, useId, useState } from 'react';
import {
  Modal as PlatformModal,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ModalProps as PlatformModalProps,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { PressArea } from '../PressArea';
import { OstrivanContext } from '../provider';
import { usePropSyncedState } from '../usePropSyncedState';
import { type DialogState, ModalContext, ModalTitleContext } from './ModalContext';

export interface ModalProps extends Omit<PlatformModalProps, 'onRequestClose'> {
  open?: boolean;
  /** Only the initial value is used. */
  fullScreen?: boolean;
  /** Ignored. The animation depends on `fullScreen`. */
  animationType?: PlatformModalProps['animationType'];
  /** Called on Escape, the back button or a press outside the panel. The parent has to close the dialog. */
  onRequestClose?: (
    event: GestureResponderEvent | Parameters<NonNullable<PlatformModalProps['onRequestClose']>>[0],
  ) => void;
}

export function Modal({
  open: openProperty = false,
  fullScreen: initialFullScreen = false,
  animationType: _unused,
  onRequestClose,
  children,
  ...others
}: ModalProps) {
  // The theme comes from context, so a dialog follows the nearest provider.
  const { colors, opacities } = use(OstrivanContext).theme;
  // Null if there is no safe-area provider above, hence the optional access below. The full-screen
  // panel then keeps its zero padding.
  const insets = use(SafeAreaInsetsContext);
  const titleId = useId();
  // Local state that the header can change while the property stays the same. A parent that leaves
  // `open` at true after the close icon was pressed has to pass false and then true to show the
  // dialog again.
  const [open, setOpen] = usePropSyncedState(openProperty);
  const [fullScreen, setFullScreen] = useState(initialFullScreen);

  // Replaces both values, so callers have to copy the field they don't want to change.
  const setDialog = (dialog: DialogState) => {
    setOpen(dialog.open);
    setFullScreen(dialog.fullScreen);
  };
  // Joins two strings: the opacity's hex digits become the alpha part, so the neutral colour has
  // to be a hex colour without alpha.
  const backdropColor = colors.neutralColors[600] + opacities[60].hex;

  // The press area is a sibling drawn before the panel, not its parent, so presses on the panel
  // don't bubble to it and close the dialog. The remaining properties are spread last and override
  // the ones set here, `visible` included.
  return (
    <PlatformModal
      transparent
      animationType={fullScreen ? 'slide' : 'fade'}
      visible={open}
      onRequestClose={onRequestClose}
      aria-labelledby={titleId}
      {...others}
    >
      <View style={[styles.backdrop, { backgroundColor: backdropColor }, fullScreen && styles.fullScreenBackdrop]}>
        <PressArea style={StyleSheet.absoluteFill} onPress={onRequestClose} />
        <View
          accessibilityViewIsModal
          style={[
            styles.panel,
            fullScreen && [styles.fullScreenPanel, { paddingTop: insets?.top, paddingBottom: insets?.bottom }],
          ]}
        >
          <ModalTitleContext value={titleId}>
            <ModalContext value={[{ open, fullScreen }, setDialog]}>{children}</ModalContext>
          </ModalTitleContext>
        </View>
      </View>
    </PlatformModal>
  );
}

/**
 * `flexShrink` lets a tall panel shrink to the screen, which gives the content inside a limited
 * height to scroll in. The insets are set as `paddingTop` and `paddingBottom`, which win over the
 * `paddingVertical` of 0.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 24 },
  fullScreenBackdrop: { padding: 0 },
  panel: {
    flexShrink: 1,
    paddingVertical: 22,
    paddingHorizontal: 18,
    borderRadius: 10,
    backgroundColor: '#f1f1f1',
    overflow: 'hidden',
  },
  fullScreenPanel: { flex: 1, paddingVertical: 0, paddingHorizontal: 0, borderRadius: 0 },
});
