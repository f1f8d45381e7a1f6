import {
  type ComponentType,
  type Context,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { Animated, Modal, type ModalProps, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';

import { dismissKeyboard } from '@/platform/keyboard';

import { colores } from './colores';
import { useMotion } from './useMotion';
import { useReducedMotion } from './useReducedMotion';

/** How long a window comes and goes, in milliseconds. */
const MOVEMENT = 300;

/** Whether the window around is there. Of two that come together, the inner one would lie beneath the other. */
const AroundContext = createContext(true);

// By these a list in a window does not take one around the window for its own.
const { Context: ListsApart } = Modal as unknown as { Context: ComponentType<{ children: ReactNode }> };
const { Context: ScrollContext } = ScrollView as unknown as { Context: Context<unknown> };

interface WindowFrameProps extends Pick<ModalProps, 'transparent' | 'animationType' | 'children'> {
  isOpen: boolean;
  /** It comes and goes at once. */
  isStill: boolean;
  onGone: () => void;
  onRequestClose?: () => void;
}

interface DrawnWindowProps extends Omit<WindowFrameProps, 'isOpen' | 'isStill' | 'onGone'> {
  visible: boolean;
}

/**
 * A window over everything, as iPhones have it. One of the system's would take what lies beneath off the screen, where
 * no page loads, and let none open beside it. While this one is there, VoiceOver knows nothing else.
 */
export function DrawnWindow({ visible, animationType = 'none', ...others }: DrawnWindowProps) {
  const isStill = useReducedMotion() || animationType === 'none';
  const isOpen = use(AroundContext) && visible;
  const [isThere, setThere] = useState(false);
  if (isOpen !== isThere && (isOpen || isStill)) setThere(isOpen);
  return isThere && <WindowFrame {...others} {...{ animationType, isOpen, isStill }} onGone={() => setThere(false)} />;
}

function WindowFrame({
  isOpen,
  isStill,
  onGone,
  transparent,
  animationType = 'none',
  onRequestClose,
  children,
}: WindowFrameProps) {
  const [isThere, setThere] = useState(false);
  const window = useWindowDimensions();
  // React Native hears late of a window that changes its size.
  const { width, height } = use(SafeAreaFrameContext) ?? window;
  const motion = useMotion(isOpen, { duration: MOVEMENT });

  const leave = useEffectEvent(onGone);
  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(leave, MOVEMENT);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const movement = {
    none: undefined,
    fade: { opacity: motion },
    slide: { transform: [{ translateY: motion.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] },
  };
  return (
    <FullWindowOverlay>
      {/* Solid and at rest, or touches would reach the screen. */}
      <View
        collapsable={false}
        onLayout={() => setThere(true)}
        onStartShouldSetResponder={() => true}
        onAccessibilityEscape={onRequestClose}
        style={{ width, height }}
      >
        <KeyboardDismissal />
        <Animated.View style={[styles.content, !transparent && styles.white, !isStill && movement[animationType]]}>
          <ListsApart>
            <ScrollContext value={null}>
              <AroundContext value={isThere}>{children}</AroundContext>
            </ScrollContext>
          </ListsApart>
        </Animated.View>
      </View>
    </FullWindowOverlay>
  );
}

/** It would stay over the window. What stands before the content comes before a field in it takes the focus. */
function KeyboardDismissal() {
  useEffect(dismissKeyboard, []);
  return null;
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  white: { backgroundColor: colores.blanco.blanco100 },
});
