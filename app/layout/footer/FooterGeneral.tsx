/*
 * Renders the tab bar and changes the screen when a tab is pressed. The tabs come from a fixed
 * list, and each name serves as key, as route and for the comparison with tabSelected. Only the
 * appointments tab gets its route from a parameter, which is read at the press rather than when
 * rendering.
 */
import { use } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import type { Navigation, PlainRouteName } from '../../routes';
import { svgIcon } from '../../ui';
import { appointmentRoute } from '../appointmentRoute';
import { ButtonFooter } from './ButtonFooter';

interface FooterGeneralProps {
  navigation: Navigation;
  tabSelected?: string;
}

/** Its container is visible behind the rounded upper corners, so it has to match the content above the bar. */
export function FooterGeneral({ navigation, tabSelected = '' }: FooterGeneralProps) {
  const insets = use(SafeAreaInsetsContext);
  const { height } = useWindowDimensions();

  // Pressing the current tab does nothing. Other tabs replace the screen, so switching between
  // them doesn't pile up screens.
  const irVista = (route: PlainRouteName) => {
    if (route !== tabSelected) navigation.replace(route);
  };

  // These are minimum heights, so larger text can stretch the bar. In a window 800 high, iOS gets
  // 96 with a padding of 20. Elsewhere, an inset of 24 gives 72 + 24 = 96, with the inset as
  // padding to keep the tabs above the system's bar.
  const barHeight =
    Platform.OS === 'ios'
      ? { minHeight: height * 0.12, paddingBottom: height < 670 ? 0 : 20 }
      : { minHeight: height * 0.09 + (insets?.bottom ?? 0), paddingBottom: insets?.bottom };
  return (
    <View {...tabList} style={[styles.bar, barHeight]}>
      {tabs.map(({ name, label, icon }) => (
        <ButtonFooter
          key={name}
          itemSeleccionado={tabSelected}
          textoMenu={name}
          textoBoton={label}
          fileSvg={icon}
          onPress={() => irVista(name === 'Citas' ? appointmentRoute() : name)}
        />
      ))}
    </View>
  );
}

/** VoiceOver only announces tabs as such within a `tabbar`. The other platforms only have the role `tablist`. */
const tabList: ViewProps = Platform.OS === 'ios' ? { accessibilityRole: 'tabbar' } : { role: 'tablist' };

/**
 * The const assertion keeps the names as literal types, which irVista needs to accept them as
 * routes.
 */
const tabs = [
  { name: 'Home', label: 'Inicio', icon: svgIcon('Home', '#fff') },
  { name: 'Citas', label: 'Citas', icon: svgIcon('Calendar', '#fff') },
  { name: 'MisDatos', label: 'Mis Datos', icon: svgIcon('User', '#fff') },
  { name: 'InicioMiAfiliacion', label: 'Mi Afiliación', icon: svgIcon('AddressCard', '#fff') },
] as const;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: '#00549e',
  },
});
