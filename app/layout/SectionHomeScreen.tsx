import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/design-system';

import { Button, type MenuButtonEntry } from '../cards';
import { ModalGeneral, type ModalGeneralProps } from '../message';
import type { Navigation, PlainRouteName } from '../routes';
import { useBackButton } from '../screen';
import { colores, GeneralStatusBarColor, Loading, PantallaDescarga } from '../ui';
import { Container } from './drawer/Container';
import { FooterGeneral } from './footer/FooterGeneral';
import { HeaderHome } from './header/HeaderHome';
import { SendingCover } from './SendingCover';
import { SvgMariposa } from './SvgMariposa';

interface SectionHomeScreenProps {
  navigation: Navigation;
  title: string;
  /** The tab bar highlights the tab with this name, if there is one. */
  name: PlainRouteName;
  /** The screen to return to after editing personal data from the header's menu. */
  screen?: PlainRouteName;
  /** Shows only a loading indicator instead of the screen. */
  isLoading?: boolean;
  /** Renders the screen, but covers it with a loading indicator. */
  isCovered?: boolean;
  isSending?: boolean;
  message?: ModalGeneralProps;
  isDownloading?: boolean;
  /** By default, the back button opens "Home". */
  onBack?: () => void;
  /** Overlaps the upper edge of the white panel. */
  panelTopContent?: ReactNode;
  entries?: MenuButtonEntry[];
  children?: ReactNode;
}

export function SectionHomeScreen({
  navigation,
  title,
  name,
  screen,
  isLoading = false,
  isCovered = false,
  isSending = false,
  message = { error: '' },
  isDownloading = false,
  onBack,
  panelTopContent,
  entries = [],
  children,
}: SectionHomeScreenProps) {
  const { height } = useWindowDimensions();
  useBackButton(onBack ?? (() => navigation.replace('Home')));
  return (
    <>
      {isLoading ? (
        <Loading isInline />
      ) : (
        <Container navigation={navigation}>
          <View style={styles.ground}>
            <GeneralStatusBarColor solid />
            <HeaderHome navigation={navigation} screen={screen} linearGradientColorsbg={TRANSPARENT_BAND} />
            <View style={styles.butterfly}>
              <SvgMariposa />
            </View>
            <ScrollView
              bounces={false}
              overScrollMode="never"
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              <View
                style={[styles.band, { minHeight: height / 8 }, panelTopContent ? styles.bandAboveEdge : undefined]}
              >
                <Text
                  role="heading"
                  aria-level={1}
                  align="center"
                  bold
                  // With a larger font, the longest word would not fit on a small phone.
                  maxFontSizeMultiplier={1.5}
                  style={styles.title}
                >
                  {title}
                </Text>
              </View>
              <View style={styles.panel}>
                {panelTopContent ? <View style={styles.edge}>{panelTopContent}</View> : null}
                {entries.map((entry) => (
                  <Button key={entry.label} {...entry} />
                ))}
                {children}
              </View>
            </ScrollView>
            <View style={styles.foot}>
              <FooterGeneral navigation={navigation} tabSelected={name} />
            </View>
          </View>
        </Container>
      )}
      {isCovered && <Loading isInline />}
      {isSending && <SendingCover isInline={message.modalVisible} />}
      <PantallaDescarga isVisible={isDownloading} />
      <ModalGeneral {...message} />
    </>
  );
}

const TRANSPARENT = 'rgba(255,255,255,0)';
const TRANSPARENT_BAND = [TRANSPARENT, TRANSPARENT, TRANSPARENT] as const;

const PANEL_OVERLAP = 48;

const styles = StyleSheet.create({
  // Without a `zIndex`, phones would render the butterfly behind this blue background.
  ground: { flex: 1, zIndex: 0, backgroundColor: colores.coloresPrimarios.azulArvelia4 },
  // The butterfly extends behind the header and the panel, so it must not take up space in the layout.
  butterfly: { height: 0, zIndex: -1 },
  content: { flexGrow: 1 },
  band: { justifyContent: 'center', paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20 },
  bandAboveEdge: { justifyContent: 'flex-start', paddingBottom: 20 + PANEL_OVERLAP },
  title: { fontSize: 28, lineHeight: 34, color: '#fff' },
  panel: {
    flexGrow: 1,
    padding: 20,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: colores.blanco.blanco100,
  },
  edge: { marginTop: -20 - PANEL_OVERLAP, marginBottom: 12, alignItems: 'center' },
  // Visible behind the rounded corners of the tab bar.
  foot: { backgroundColor: colores.blanco.blanco100 },
});
