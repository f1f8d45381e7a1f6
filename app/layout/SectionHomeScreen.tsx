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
  /** The screen's own route, by which the tab bar knows whether it is one of the tabs. */
  name: PlainRouteName;
  /** Where the editors that the header opens lead back to; "Home" if not given. */
  screen?: PlainRouteName;
  /** Nothing is shown yet but that. */
  isLoading?: boolean;
  /** The screen is drawn, and a cover lies over it until all of it is in its place. */
  isCovered?: boolean;
  /** A change travels: nothing leads out until the member is told what has become of it. */
  isSending?: boolean;
  /** Of `useMessage`. */
  message?: ModalGeneralProps;
  /** Of `useDownload`. */
  isDownloading?: boolean;
  /** The device's back button, which leads to "Home" if not given. */
  onBack?: () => void;
  /** Stands on the upper edge of the white panel. */
  panelTopContent?: ReactNode;
  /** The buttons of that panel. */
  entries?: MenuButtonEntry[];
  /** What the panel holds below them. */
  children?: ReactNode;
}

/** The first screen of an area, in the frame that all of them share. */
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
            <HeaderHome navigation={navigation} screen={screen} linearGradientColorsbg={TRANSPARENT} />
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
                  // The longest word still fits a small phone.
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

const NONE = 'rgba(255,255,255,0)';
const TRANSPARENT = [NONE, NONE, NONE] as const;

/** How far what stands on the panel's edge reaches above it. */
const ABOVE_EDGE = 48;

const styles = StyleSheet.create({
  // Without a `zIndex` of its own phones would draw the butterfly behind its blue.
  ground: { flex: 1, zIndex: 0, backgroundColor: colores.coloresPrimarios.azulArvelia4 },
  // It reaches behind the header and the panel, and takes no room.
  butterfly: { height: 0, zIndex: -1 },
  content: { flexGrow: 1 },
  band: { justifyContent: 'center', paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20 },
  bandAboveEdge: { justifyContent: 'flex-start', paddingBottom: 20 + ABOVE_EDGE },
  title: { fontSize: 28, lineHeight: 34, color: '#fff' },
  panel: {
    flexGrow: 1,
    padding: 20,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: colores.blanco.blanco100,
  },
  edge: { marginTop: -20 - ABOVE_EDGE, marginBottom: 12, alignItems: 'center' },
  // Behind the round corners of the tab bar.
  foot: { backgroundColor: colores.blanco.blanco100 },
});
