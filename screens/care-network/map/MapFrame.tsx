/*
 * Puts the header, the loading indicator and the round directions button around a map that the
 * caller passes as children. Both map screens use it, so going back and opening directions work
 * alike in them. While `isLoading` is true, neither the children nor the button are rendered.
 */
import { type ReactNode, use } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InnerScreen } from '@/app/layout';
import type { MapParams } from '@/app/map';
import type { Navigation } from '@/app/routes';
import { useTimers } from '@/app/screen';
import { colores, Loading } from '@/app/ui';
import { Icon, IconTypes } from '@/design-system';
import { openUrl } from '@/platform/links';

interface MapFrameProps {
  navigation: Navigation;
  /**
   * Without it there is no close action, and going back with an empty stack leads to Home.
   */
  backScreen: MapParams['backScreen'];
  /**
   * A finished URL for the phone's map app.
   */
  directions: string;
  isLoading: boolean;
  children: ReactNode;
}

export function MapFrame({ navigation, backScreen, directions, isLoading, children }: MapFrameProps) {
  const { delayOnIos } = useTimers();
  // The context is null outside a provider, hence the optional access below.
  const insets = use(SafeAreaInsetsContext);

  const back = () => {
    // The stack wins over `backScreen`. Opened from Ayuda with `backScreen` RedAtencion, going
    // back leads to Ayuda. `backScreen` counts only when nothing lies beneath.
    if (navigation.canGoBack()) delayOnIos(() => navigation.goBack(), 500);
    else delayOnIos(() => navigation.replace(backScreen ?? 'Home'));
  };

  return (
    <InnerScreen
      title="Mapa"
      onBack={back}
      onClose={backScreen && (() => navigation.replace(backScreen))}
      hasOwnScroller
      style={{ paddingBottom: insets?.bottom }}
    >
      {isLoading ? (
        // Finding the member can take 15 seconds. This indicator does not cover the header, so the member can go back.
        <Loading isInline />
      ) : (
        <>
          {children}
          <Pressable
            role="button"
            aria-label="Cómo llegar"
            onPress={() => void openUrl(directions)}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Icon name="Rightdirection" type={IconTypes.solid} width={30} height={30} fill="#0098da" />
          </Pressable>
        </>
      )}
    </InnerScreen>
  );
}

/**
 * The map's top padding is derived from these two sizes, 16 + 64 = 80, so moving or resizing the
 * button adjusts the map as well.
 */
const MARGIN = 16;
const SIZE = 64;

/** The height at the top of the map that the directions button covers. */
export const COVERED_TOP = MARGIN + SIZE;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: MARGIN,
    right: MARGIN,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colores.blanco.blanco100,
    boxShadow: '0 2px 6px rgba(0,0,0,0.3)',
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
});
