/*
 * Draws the head of the side menu: the emblem with the selected contract, and below it a coloured
 * band with the title. It follows the current route through `ObserverRoute` for one purpose, the
 * colour flag that it passes to the contract list. The contract itself is handled by
 * `NombreContrato`, under its own key "Sidebar", so that it can be mounted along with the one in
 * the page header.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Text } from '@/design-system';
import { emblem } from '@/src/assets/images/logo';
import { appBars_Top } from '@/src/assets/images/mariposa';

import { ObserverRoute } from '../../observers';
import { useSubscription } from '../../screen';
import { colores, GradientBand, svgFromPath, SvgImage } from '../../ui';
import { NombreContrato } from './NombreContrato';

/** From Lucide (see design-system/icons/drawings/LICENSE). */
const touch = svgFromPath(
  'M22 14a8 8 0 0 1-8 8M18 11v-1a2 2 0 0 0-2-2a2 2 0 0 0-2 2M14 10V9a2 2 0 0 0-2-2a2 2 0 0 0-2 2v1M10 9.5V4a2 2 0 0 0-2-2a2 2 0 0 0-2 2v10M18 11a2 2 0 1 1 4 0v3a8 8 0 0 1-8 8h-2c-2.8 0-4.5-.86-5.99-2.34l-3.6-3.6a2 2 0 0 1 2.83-2.82L7 15',
  '#fff',
);

const isRouteWithTextBlue = () => ObserverRoute.route === 'Home';

export function SideHeaderDrawerContent() {
  // Read from the context directly, this is null without a provider, and the panel then simply
  // gets no top padding.
  const insets = use(SafeAreaInsetsContext);
  const [textContractsBlue, setTextContractsBlue] = useState(isRouteWithTextBlue);

  // The flag only ever turns on: after a visit to "Home" it stays true on later routes, until this
  // component is mounted anew.
  useSubscription(
    (listener) => ObserverRoute.subscribe(listener, 'SideHeaderDrawerContent'),
    () => setTextContractsBlue((isBlue) => isBlue || isRouteWithTextBlue()),
  );

  return (
    <View style={[styles.panel, { paddingTop: insets?.top }]}>
      <View style={styles.contract}>
        <SvgImage fileSvg={emblem} width={50} height={50} style={styles.emblem} />
        <NombreContrato ruteName="Sidebar" colorIsWhite={false} onSideBar textContractsBlue={textContractsBlue} />
      </View>
      <GradientBand style={styles.band}>
        <View aria-hidden style={styles.picture}>
          <SvgImage fileSvg={appBars_Top} width={300} height={50} style={styles.faint} />
        </View>
        <View aria-hidden style={styles.icon}>
          <SvgImage fileSvg={touch} />
        </View>
        <Text role="heading" aria-level={2} bold style={styles.title}>
          Oficina Virtual
        </Text>
      </GradientBand>
    </View>
  );
}

/**
 * The picture is 300 wide and set 240 beyond the right edge, so its leftmost 60 remain visible;
 * `overflow: 'hidden'` on `band` cuts off the rest. The `paddingLeft` of 60 keeps the title clear
 * of the icon, which is positioned absolutely and takes up no room.
 */
const styles = StyleSheet.create({
  panel: { minHeight: 165, gap: 15, backgroundColor: colores.gris.grisClaro2 },
  contract: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  emblem: { flexShrink: 0, opacity: 0.9 },
  faint: { opacity: 0.9 },
  band: { minHeight: 43, justifyContent: 'center', paddingLeft: 60, overflow: 'hidden' },
  // The butterfly is at the left end of the picture. This offset moves it next to the title.
  picture: { position: 'absolute', top: 0, right: -240, pointerEvents: 'none' },
  icon: { position: 'absolute', top: 10, left: 10 },
  title: { fontSize: 20, lineHeight: 24, color: '#fff' },
});
