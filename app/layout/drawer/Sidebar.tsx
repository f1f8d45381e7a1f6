/*
 * Fills the drawer with a header, the entries and the last login, and handles a press on an entry.
 * The entries are computed from the stored parameters and the session's contracts, then rendered
 * with a deferred value. A press checks the network, closes the drawer and then changes the
 * screen, in that order.
 */
import { use, useDeferredValue, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { GlobalData } from '@/core/store';
import { endSession } from '@/services/logout';

import { ModalGeneral } from '../../message';
import { ObserverContracts, ObserverMenu } from '../../observers';
import type { Navigation, PlainRouteName } from '../../routes';
import { useMessage } from '../../screen';
import { colores } from '../../ui';
import { LastLogin } from '../header/LastLogin';
import { SideHeaderDrawerContent } from '../header/SideHeaderDrawerContent';
import { DrawerLabel } from './DrawerLabel';
import { drawerEntries } from './entries';

interface SidebarProps {
  navigation: Navigation;
}

/** Mounted each time the drawer opens, so its entries are up to date. */
export function Sidebar({ navigation }: SidebarProps) {
  const insets = use(SafeAreaInsetsContext);
  // The initializer runs once for each mount, so the list doesn't change while the drawer is open.
  const [entries] = useState(() => drawerEntries(GlobalData.StringConstants, ObserverContracts.contracts));
  // Rendering the entries immediately would delay the drawer's animation. They only slide in later, so they can wait.
  const shownEntries = useDeferredValue(entries, []);
  const { message, requireNetwork } = useMessage();

  async function handleNavigateAndClose(route: PlainRouteName) {
    // Signing out skips the network check, so it also works offline. For other routes, a failed
    // check returns early and leaves the drawer open, with the message in front of it.
    if (route !== 'Login' && !(await requireNetwork())) return;
    ObserverMenu.setCloeMenu();
    // Login isn't opened like the other routes, because the session has to be ended as well.
    if (route === 'Login') endSession(navigation);
    else navigation.replace(route);
  }

  return (
    <View style={styles.panel}>
      <SideHeaderDrawerContent />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: insets?.bottom }}
      >
        {shownEntries.map((entry) => (
          <Pressable
            key={entry.route}
            role="button"
            onPress={() => handleNavigateAndClose(entry.route)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <DrawerLabel {...entry} />
          </Pressable>
        ))}
        <LastLogin />
      </ScrollView>
      <ModalGeneral {...message} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: colores.blanco.blanco100, overflow: 'hidden' },
  pressed: { backgroundColor: colores.gris.grisClaro1 },
});
