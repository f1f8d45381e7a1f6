/*
 * Slides a home screen aside and shows the drawer in a modal above it. ObserverMenu holds the open
 * state, and the screen in front copies it into its own state through a subscription. Closing
 * takes two steps: isClosing starts the slide back, then a timer tells ObserverMenu to close,
 * which hides the modal.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ObserverMenu } from '../../observers';
import type { Navigation } from '../../routes';
import { useTimers } from '../../screen';
import { AppModal, colores, useStatusBarStyle, useToggleAnimation } from '../../ui';
import { DrawerMenu } from './DrawerMenu';
import { DRAWER_WIDTH, slideDurationMs } from './measures';

/** Also closes the drawer when the screen loses the focus. */
function useIsDrawerOpen(): boolean {
  const isInFront = useIsFocused();
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    // A screen behind another one doesn't subscribe, so opening the drawer affects only the screen
    // in front.
    if (!isInFront) return;
    const unsubscribe = ObserverMenu.subscribe(() => setOpen(ObserverMenu.isOpen), 'Container-sdih3q8wd');
    return () => {
      // This has to come before unsubscribing: the listener must still hear it to set isOpen to
      // false.
      ObserverMenu.setCloeMenu();
      unsubscribe();
    };
  }, [isInFront]);

  return isOpen;
}

interface ContainerProps {
  navigation: Navigation;
  children: ReactNode;
}

/** A section's home screen, which moves aside when `ObserverMenu` opens the drawer. */
export function Container({ navigation, children }: ContainerProps) {
  const { width } = useWindowDimensions();
  const { after } = useTimers();
  const isOpen = useIsDrawerOpen();
  useStatusBarStyle('dark', isOpen);
  const [isClosing, setClosing] = useState(false);
  // Resetting this while rendering prepares the next opening. Otherwise, isAside would stay false
  // and the drawer would open without sliding in.
  if (isClosing && !isOpen) setClosing(false);

  const isAside = isOpen && !isClosing;
  const slide = useToggleAnimation(isAside, { duration: slideDurationMs(isAside) });
  // In a window 400 wide, the screen moves 312 to the right (0.78 × 400), as far as the drawer is
  // wide.
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [0, DRAWER_WIDTH * width] });

  function handleClose() {
    setClosing(true);
    // A timer closes the drawer even if the animation is interrupted.
    after(slideDurationMs(false), () => ObserverMenu.setCloeMenu());
  }

  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.screen, { transform: [{ translateX }] }]}>{children}</Animated.View>
      <AppModal visible={isOpen} transparent aria-label="Menú" onRequestClose={handleClose}>
        <StatusBar barStyle="dark-content" />
        <DrawerMenu navigation={navigation} isOpen={isAside} handleClose={handleClose} />
      </AppModal>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: colores.blanco.blanco100 },
  screen: { flex: 1, backgroundColor: colores.blanco.blanco100 },
});
