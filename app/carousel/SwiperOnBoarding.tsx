import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { pressOnLeft } from '@/design-system/pressOnKey';
import { announce } from '@/platform/announce';

import { colores } from '../look';
import { Dots } from './Dots';
import { PillButton } from './PillButton';

interface SwiperOnBoardingProps {
  pages: ReactElement[];
  /** What a screen reader says when a button has led to a page. */
  texts: string[];
  /** Height of the pictures in the pages; the dots lie over their lower edge. */
  heightImages: number;
  /** "SALTAR", on any page. */
  onSkip: () => void;
  /** "SIGUIENTE" on the last page. */
  onFinish: () => void;
}

/** No report for this long means that the scroll has come to rest; not every platform says so itself. */
const REST = 100;

/** Pages of the window's width, to swipe through or to go through with a button. */
export function SwiperOnBoarding({ pages, texts, heightImages, onSkip, onFinish }: SwiperOnBoardingProps) {
  const { width } = useWindowDimensions();
  const [scrollX] = useState(() => new Animated.Value(0));
  const scroller = useRef<ScrollView>(null);
  // That the scroller shows, or is on its way to.
  const [page, setPage] = useState(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(rest.current), []);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    scrollX.setValue(x);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setPage(Math.round(x / width)), REST);
  };

  const go = (to: number) => {
    clearTimeout(rest.current);
    setPage(to);
    scroller.current?.scrollTo({ x: to * width, animated: true });
    announce(texts[to]!);
  };
  const next = () => (page === pages.length - 1 ? onFinish() : go(page + 1));
  const back = () => page > 0 && go(page - 1);

  return (
    <Frame onLeftKey={back}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
      >
        {pages.map((content, index) => (
          <View key={index} aria-hidden={index !== page} style={{ width, height: '100%' }}>
            {content}
          </View>
        ))}
      </ScrollView>
      <Dots count={pages.length} pageWidth={width} scrollX={scrollX} top={heightImages - 30} />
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
  // Large letters put one button below the other.
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12, padding: 20 },
});
