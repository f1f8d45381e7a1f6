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
  backScreen: MapParams['backScreen'];
  /** What the button for directions opens. */
  directions: string;
  isLoading: boolean;
  children: ReactNode;
}

/** What both maps have around them. */
export function MapFrame({ navigation, backScreen, directions, isLoading, children }: MapFrameProps) {
  const { delayOnIos } = useTimers();
  const insets = use(SafeAreaInsetsContext);

  const back = () => {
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
        // The phone may look for its position for a quarter of a minute. The way back stays open.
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

const MARGIN = 16;
const SIZE = 64;

/** How far the button for directions reaches down. */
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
