/*
 * Shows five pictures, each above its title and body text, as the pages of a swiper. The picture
 * height is shared state: the first page lays out its picture together with its text and reports
 * the height that was left, which the other pages and the swiper then use. Skipping and finishing
 * end the same way: a flag is stored, then `onLeave` is called.
 */
import { use, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { SwiperOnBoarding } from '@/app/carousel';
import { colores, isTallWindow, SvgImage } from '@/app/ui';
import { constantesLocales } from '@/core/constants';
import { parameter, setStringFromAsyncStorage, type StringConstants } from '@/core/store';
import { Text, VariantText } from '@/design-system';

import { menu } from './pictures/menu';
import { myData } from './pictures/myData';
import { plans } from './pictures/plans';
import { tabBar } from './pictures/tabBar';
import { welcome } from './pictures/welcome';

/**
 * The order must match the text numbers: `welcome` goes with `MSG_ONBOARDING1_TITLE`, `myData`
 * with number 5. A sixth picture would find no entry in `texts`.
 */
const pictures = [welcome, plans, menu, tabBar, myData];

interface SlidesProps {
  stringConstants: StringConstants;
  onLeave: () => void;
}

export function Slides({ stringConstants, onLeave }: SlidesProps) {
  const { width } = useWindowDimensions();
  const insets = use(SafeAreaInsetsContext);
  // In a window 375 wide this is 381.9. If the first text leaves only 300, the picture is drawn
  // (300 - 32) * (402 / 358) = 301 high, which puts unit 358 of the drawing at 268, 32 above the
  // lower edge.
  const ownHeight = width * (402 / 375) * 0.95;
  // The first picture shrinks to make room for its text, which is the longest. The others get the same height.
  const [heightImages, setHeightImages] = useState(ownHeight);

  // The page dots over the picture don't shrink with it. Scale it so that its content still ends above them.
  const drawnHeight = Math.min(ownHeight, (heightImages - 32) * (402 / 358));

  const texts = ([1, 2, 3, 4, 5] as const).map((number) => [
    parameter(`MSG_ONBOARDING${number}_TITLE`, stringConstants),
    parameter(`MSG_ONBOARDING${number}_BODY`, stringConstants),
  ]);

  const slides = pictures.map((picture, index) => {
    // Only the first picture can shrink, down to 120. Its shrink factor of 1000 against 1 makes it
    // give way before the text, which scrolls if space is still short.
    const isFirst = index === 0;
    const [title, body] = texts[index]!;
    return (
      <View key={index} style={styles.slide}>
        <View
          aria-hidden
          style={[styles.backdrop, isFirst ? [styles.flexible, { flexBasis: ownHeight }] : { height: heightImages }]}
          onLayout={({ nativeEvent }) => isFirst && setHeightImages(nativeEvent.layout.height)}
        >
          <SvgImage fileSvg={picture} width={width} height={drawnHeight} style={styles.picture} />
        </View>
        <ScrollView style={styles.texts} contentContainerStyle={styles.lines}>
          <Text role="heading" variant={VariantText.h1} bold style={styles.title}>
            {title}
          </Text>
          <Text style={styles.body}>{body}</Text>
        </ScrollView>
      </View>
    );
  });

  // `findNextScreen` reads this flag, so it is stored before the screen changes.
  async function leave() {
    await setStringFromAsyncStorage(constantesLocales.KEY_HAS_ENTERED_BEFORE, 'true');
    onLeave();
  }

  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      <SwiperOnBoarding
        pages={slides}
        texts={texts.map((lines) => lines.join('. '))}
        heightImages={heightImages}
        onSkip={leave}
        onFinish={leave}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  slide: { flex: 1 },
  backdrop: { backgroundColor: '#f0f0f0', overflow: 'hidden' },
  flexible: { flexShrink: 1000, minHeight: 120 },
  picture: { position: 'absolute' },
  texts: { flexShrink: 1 },
  lines: { gap: 8, paddingHorizontal: 20, paddingTop: 18 },
  title: { color: colores.coloresPrimarios.azulArvelia3 },
  body: {
    fontSize: isTallWindow ? 26 : 18,
    lineHeight: isTallWindow ? 36 : 26,
    color: colores.gris.grisOscuro2,
  },
});
