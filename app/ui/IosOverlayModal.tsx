import { type Context, createContext, type Fragment, use, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Modal, type ModalProps, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';

import { dismissKeyboard } from '@/platform/keyboard';

import { colores } from './colores';
import { useReducedMotion } from './useReducedMotion';
import { useToggleAnimation } from './useToggleAnimation';

const TRANSITION_MS = 300;

/** If a modal and the one inside it opened together, the inner one would be below the outer one. */
const ParentModalReadyContext = createContext(true);

// Like React Native's own `Modal`, keeps a list in the modal from treating a list around it as its parent.
const { Context: VirtualizedListContextResetter } = Modal as unknown as { Context: typeof Fragment };
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<unknown> };

export type IosOverlayModalProps = ModalProps & { onRequestClose?: () => void };

/**
 * Replaces system modals. iOS removes the screen below them from the window, which keeps web pages from loading, and
 * can only open a second one from inside the first.
 */
export function IosOverlayModal({ visible = true, animationType = 'none', ...others }: IosOverlayModalProps) {
  const isOpen = use(ParentModalReadyContext) && visible;
  const isInstant = useReducedMotion() || animationType === 'none';
  const [isMounted, setMounted] = useState(false);
  if (isOpen !== isMounted && (isOpen || isInstant)) setMounted(isOpen);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setMounted(false), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return isMounted && <Content {...others} visible={isOpen} animationType={isInstant ? 'none' : animationType} />;
}

function Content({ visible = true, animationType, transparent, onRequestClose, children }: IosOverlayModalProps) {
  const [isLaidOut, setLaidOut] = useState(false);
  // `useWindowDimensions` updates too late when the app is resized.
  const { width, height = 0 } = use(SafeAreaFrameContext) ?? {};
  const motion = useToggleAnimation(visible, { duration: TRANSITION_MS });
  const translateY = motion.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  // The keyboard would stay on top of the modal. A layout effect closes it before a field in the modal takes the focus.
  useLayoutEffect(dismissKeyboard, []);

  return (
    // Keeps unhandled touches from bubbling up to the component that renders the modal. This view has to be outside the
    // overlay: iOS doesn't scroll a list while a native ancestor takes its touches.
    <View onStartShouldSetResponder={() => true} style={styles.around}>
      <FullWindowOverlay>
        {/* If this view were flattened or animated, touches would reach the screen below. */}
        <View
          collapsable={false}
          onLayout={() => setLaidOut(true)}
          onAccessibilityEscape={onRequestClose}
          style={{ width, height }}
        >
          <Animated.View
            style={[
              { flex: 1, backgroundColor: transparent ? undefined : colores.blanco.blanco100 },
              animationType === 'fade' && { opacity: motion },
              animationType === 'slide' && { transform: [{ translateY }] },
            ]}
          >
            <VirtualizedListContextResetter>
              <ScrollContext value={null}>
                <ParentModalReadyContext value={isLaidOut}>{children}</ParentModalReadyContext>
              </ScrollContext>
            </VirtualizedListContextResetter>
          </Animated.View>
        </View>
      </FullWindowOverlay>
    </View>
  );
}

const styles = StyleSheet.create({ around: { position: 'absolute' } });
