/*
 * Draws the top bar of a screen: a button that opens the side menu, the selected contract, the
 * member's photo and the account menu. Opening the side menu goes through `ObserverMenu`, so the
 * bar holds no state for it. The photo comes from a hook and may arrive after the first render,
 * while the contract and the account menu look after their own state.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { constantesLocales } from '@/core/constants';
import { Icon, IconTypes, Image, RegularIcons } from '@/design-system';

import { ObserverMenu } from '../../observers';
import type { Navigation, PlainRouteName } from '../../routes';
import { type BandColors, GradientBand } from '../../ui';
import { MenuContextual } from './MenuContextual';
import { NombreContrato } from './NombreContrato';
import { useMemberPhoto } from './useMemberPhoto';

const { URL_PHOTO_DEFAULT } = constantesLocales;

interface HeaderHomeProps {
  navigation: Navigation;
  /** The screen to return to after editing personal data from the menu. */
  screen?: PlainRouteName;
  linearGradientColorsbg?: BandColors;
}

/**
 * `screen` goes no further than the account menu, which hands it on as `backScreen`. It doesn't
 * affect `ruteName` below, which is a subscription key and stays "Home" on other screens too.
 */
export function HeaderHome({ navigation, screen = 'Home', linearGradientColorsbg }: HeaderHomeProps) {
  // Without a photo the whole frame is left out, so no empty ring appears. `URL_PHOTO_DEFAULT`
  // serves another case: a photo address that exists but fails to load.
  const photo = useMemberPhoto();

  return (
    <GradientBand colors={linearGradientColorsbg} style={styles.bar}>
      <Pressable
        role="button"
        aria-label="Abrir menú"
        hitSlop={8}
        onPress={() => ObserverMenu.setOpenMenu()}
        style={({ pressed }) => [styles.menu, pressed && styles.pressed]}
      >
        <Icon name={RegularIcons.Menu} type={IconTypes.regular} width={26} height={26} fill="#fff" />
      </Pressable>
      <View style={styles.contract}>
        <NombreContrato ruteName="Home" />
      </View>
      {photo && (
        <View style={styles.frame}>
          <Image src={{ uri: photo }} onErrorSource={{ uri: URL_PHOTO_DEFAULT }} alt="Tu foto" style={styles.photo} />
        </View>
      )}
      <MenuContextual navigation={navigation} screen={screen} />
    </GradientBand>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 62,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  menu: { width: 32, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  contract: { flex: 1, flexDirection: 'row' },
  frame: {
    width: 45,
    height: 45,
    borderRadius: 23,
    borderWidth: 4,
    borderColor: 'rgba(255,255,255,0.6)',
    boxShadow: '0 2px 4px rgba(0,0,0,0.25)',
    overflow: 'hidden',
  },
  photo: { width: '100%', height: '100%' },
});
