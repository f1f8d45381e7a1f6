import { type Context, createContext, type Fragment, use, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Modal, type ModalProps, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';

import { dismissKeyboard } from '@/platform/keyboard';

import { colores } from './colores';
import { useReducedMotion } from './useReducedMotion';
import { useToggleAnimation } from './useToggleAnimation';

/** How long a window comes or goes, in milliseconds. */
const TRANSITION_MS = 300;

/** Whether the window around is there. Of two that come together, the inner one would lie beneath the other. */
const ParentModalReadyContext = createContext(true);

// By these a list in a window does not take one around the window for its own.
const { Context: VirtualizedListContextResetter } = Modal as unknown as { Context: typeof Fragment };
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<unknown> };

/** `onRequestClose`: the member leaves by the back button, by Escape or by VoiceOver's gesture for that. */
export type IosOverlayModalProps = ModalProps & { onRequestClose?: () => void };

/**
 * A window over everything, as iPhones have it. One of the system's would take what lies beneath off the screen, where
 * no page loads, and let none open beside it. While this one is there, VoiceOver knows nothing else.
 */
export function IosOverlayModal({ visible = true, animationType = 'none', ...others }: IosOverlayModalProps) {
  const isOpen = use(ParentModalReadyContext) && visible;
  const isStill = useReducedMotion() || animationType === 'none';
  const [isThere, setThere] = useState(false);
  if (isOpen !== isThere && (isOpen || isStill)) setThere(isOpen);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setThere(false), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return isThere && <Content {...others} visible={isOpen} animationType={isStill ? 'none' : animationType} />;
}

function Content({ visible = true, animationType, transparent, onRequestClose, children }: IosOverlayModalProps) {
  const [isThere, setThere] = useState(false);
  // React Native itself hears late of an app that changes its size.
  const { width, height = 0 } = use(SafeAreaFrameContext) ?? {};
  const motion = useToggleAnimation(visible, { duration: TRANSITION_MS });
  const translateY = motion.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  // It would stay over the window. A field in that takes the focus later.
  useLayoutEffect(dismissKeyboard, []);

  return (
    // What nobody wants of the touches in the window ends here, and not in what the window stands in. The phone knows this
    // view as no ancestor of them: one that took them there would keep every list in the window from scrolling.
    <View onStartShouldSetResponder={() => true} style={styles.around}>
      <FullWindowOverlay>
        {/* Solid and at rest, or touches would reach the screen. */}
        <View
          collapsable={false}
          onLayout={() => setThere(true)}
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
                <ParentModalReadyContext value={isThere}>{children}</ParentModalReadyContext>
              </ScrollContext>
            </VirtualizedListContextResetter>
          </Animated.View>
        </View>
      </FullWindowOverlay>
    </View>
  );
}

const styles = StyleSheet.create({ around: { position: 'absolute' } });
