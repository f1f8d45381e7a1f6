/*
 * Shows a series of pages with dots, a button to skip them and a button for the next one. `page`
 * is the shared state: the buttons and the left key change it through `go`, which also announces
 * the new page, while a swipe changes it through `onChange`. The pager reports its scroll position
 * to `position`, which colours the dots without rendering the component again.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { keyboardScrollProps } from '@/design-system/keyboardScrollProps';
import { pressOnLeft } from '@/design-system/pressOnKey';
import { announce } from '@/platform/announce';

import { blockTouches, colores } from '../ui';
import { Dots } from './Dots';
import { Pager } from './Pager';
import { PillButton } from './PillButton';

interface SwiperOnBoardingProps {
  pages: ReactElement[];
  /** Announced by screen readers when a button opens a page. */
  texts: string[];
  /**
   * The dots are placed 30 above the lower edge of the images, so at 370 for a height of 400.
   */
  heightImages: number;
  onSkip: () => void;
  onFinish: () => void;
}

export function SwiperOnBoarding({ pages, texts, heightImages, onSkip, onFinish }: SwiperOnBoardingProps) {
  const { width } = useWindowDimensions();
  // Created once and kept, so that the dots stay connected to the same animated value across
  // renders.
  const [position] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);

  const go = (to: number) => {
    // A double tap would otherwise skip a page.
    blockTouches();
    setPage(to);
    // `texts` must have an entry for each page, in the same order.
    announce(texts[to]!);
  };
  // With five pages, the button opens pages 1 to 4, and calls `onFinish` on page 4.
  const next = () => (page === pages.length - 1 ? onFinish() : go(page + 1));
  // The key has no effect on the first page.
  const back = () => page > 0 && go(page - 1);

  return (
    <Frame onLeftKey={back}>
      <Pager
        {...keyboardScrollProps()}
        pages={pages}
        page={page}
        onChange={setPage}
        onMove={(next) => position.setValue(next)}
      />
      <Dots count={pages.length} position={position} top={heightImages - 30} />
      <View style={styles.footer}>
        <PillButton label="SALTAR" onPress={onSkip} style={{ minWidth: width * 0.256 }} />
        <PillButton filled label="SIGUIENTE" onPress={next} style={{ minWidth: width * 0.362 }} />
      </View>
    </Frame>
  );
}

const Frame = ({ onLeftKey, children }: { onLeftKey: () => void; children: ReactNode }) => (
  <View style={styles.carousel} {...pressOnLeft(onLeftKey)}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  carousel: { flex: 1, backgroundColor: colores.blanco.blanco100 },
  // With a large font, the buttons wrap to two lines.
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12, padding: 20 },
});
