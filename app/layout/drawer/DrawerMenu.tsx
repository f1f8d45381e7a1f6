/*
 * Renders the drawer's panel over a dimmed backdrop, with a pressable strip beside it that closes
 * it. Its parent controls it through isOpen, which goes to false before the modal disappears, so
 * that the way out can be animated too.
 */
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import type { Navigation } from '../../routes';
import { colores, useToggleAnimation } from '../../ui';
import { DRAWER_WIDTH, slideDurationMs } from './measures';
import { Sidebar } from './Sidebar';

interface DrawerMenuProps {
  navigation: Navigation;
  isOpen: boolean;
  handleClose: () => void;
}

export function DrawerMenu({ isOpen, handleClose, ...others }: DrawerMenuProps) {
  const { width } = useWindowDimensions();
  const slide = useToggleAnimation(isOpen, { duration: slideDurationMs(isOpen) });
  // Opening fades in for 500 ms while the panel slides for 350 ms. Closing takes 100 ms for both,
  // because Container's timer then removes the modal.
  const opacity = useToggleAnimation(isOpen, { duration: isOpen ? 500 : slideDurationMs(isOpen) });
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [-DRAWER_WIDTH * width, 0] });

  return (
    <Animated.View style={[styles.backdrop, { opacity }]}>
      <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>
        <Sidebar {...others} />
      </Animated.View>
      <Pressable role="button" aria-label="Cerrar menú" onPress={handleClose} style={styles.strip} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, flexDirection: 'row', backgroundColor: colores.negro.negro50, overflow: 'hidden' },
  panel: { width: `${DRAWER_WIDTH * 100}%`, boxShadow: '4px 0 12px rgba(0,0,0,0.3)' },
  strip: { flex: 1 },
});
