/*
 * Lays out the sign-in screen around the form it is given: logo and version text at the top, then
 * a coloured panel with the form and the phone button. The panel grows to fill the rest of the
 * screen, and a strip of the same colour lies behind everything at the bottom.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { PhoneButton } from '@/app/buttons';
import { colores, column, GeneralStatusBarColor, isTallWindow, ScreenContent, SvgImage } from '@/app/ui';
import { configuracionAmbiente } from '@/core/environment';
import { Text } from '@/design-system';
import { LinearGradient } from '@/platform/LinearGradient';
import { logo } from '@/src/assets/images/logo';
import { mariposaFondo } from '@/src/assets/images/mariposa';

export function LoginFrame({ children }: { children: ReactNode }) {
  // Read from a hook, so the header adapts if the window changes. Below a height of 670 the
  // vertical padding drops from 28 to 14, which leaves 28 more for the form.
  const { height } = useWindowDimensions();
  // Null if there is no provider above. The panel then gets no bottom padding.
  const insets = use(SafeAreaInsetsContext);
  return (
    <View style={styles.screen}>
      <View style={styles.ground} />
      <GeneralStatusBarColor style="dark-content" />
      <ScreenContent contentContainerStyle={styles.content}>
        <View style={[styles.head, height < 670 && styles.lowHead]}>
          <View accessible role="heading" aria-level={1} aria-label="EPS Arvelia">
            <SvgImage fileSvg={logo} width={210} height={60} />
          </View>
          <Text align="center" style={styles.version}>
            {configuracionAmbiente.VERSION_TEXT}
          </Text>
        </View>
        <LinearGradient colors={[TOP, BOTTOM]} style={[styles.panel, { paddingBottom: insets?.bottom }]}>
          <View aria-hidden style={styles.butterfly}>
            <SvgImage fileSvg={mariposaFondo} width={377} height={173} />
          </View>
          <View style={styles.form}>{children}</View>
          <View style={styles.foot}>
            <PhoneButton />
          </View>
        </LinearGradient>
      </ScreenContent>
    </View>
  );
}

/**
 * Must stay above `styles`, which reads `BOTTOM` while the module loads. The component can stand
 * higher up, because it reads both only when it renders. `BOTTOM` is used for the gradient and for
 * `ground`, so that the two colours meet without an edge.
 */
const { azulArvelia1: BOTTOM, azulArvelia3: TOP } = colores.coloresPrimarios;

/**
 * The `flexGrow` of `content` and `panel` belongs together with the automatic margin of `foot`: if
 * the form is short, the panel still reaches the bottom and the phone button sits at its lower
 * end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  /** Continues the panel's colour behind the system bar at the bottom of the screen. */
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '30%', backgroundColor: BOTTOM },
  /** Overrides the padding of `ScreenContent`, because the panel extends behind the system bar and has its own. */
  content: { flexGrow: 1, paddingBottom: 0, backgroundColor: '#fff' },
  head: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 28 },
  lowHead: { paddingVertical: 14 },
  version: { fontSize: 13, lineHeight: 18, color: colores.gris.grisOscuro2 },
  panel: { flexGrow: 1, borderTopLeftRadius: 28, borderTopRightRadius: 28, overflow: 'hidden' },
  butterfly: { position: 'absolute', bottom: 0, left: 0, opacity: 0.3, pointerEvents: 'none' },
  foot: { marginTop: 'auto' },
  form: {
    ...column,
    gap: isTallWindow ? 28 : 16,
    paddingHorizontal: 24,
    paddingTop: isTallWindow ? 40 : 20,
  },
});
