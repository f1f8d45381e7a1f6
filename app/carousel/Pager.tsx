import { type ReactElement, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

interface PagerProps {
  pages: ReactElement[];
  page: number;
  onChange: (page: number) => void;
  /** Called with the scroll position in pages. For example, 0.5 is halfway between the first two. */
  onMove?: (position: number) => void;
  /** Set by spreading `keyboardScrollProps()`, so that the arrow keys can scroll the pages in browsers. */
  tabIndex?: 0;
  style?: StyleProp<ViewStyle>;
}

/** Not every platform reports the end of a scroll, so a scroll counts as finished after this time without an event. */
const SCROLL_END_DELAY_MS = 100;

const unreachableProps = { 'aria-hidden': true, inert: true } as object;

export function Pager({ pages, page, onChange, onMove, tabIndex, style }: PagerProps) {
  // `useWindowDimensions` updates too late when the app is resized, so `onLayout` sets the width.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const scroller = useRef<ScrollView>(null);
  const visiblePage = useRef(page);
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(scrollEndTimer.current), []);

  useEffect(() => {
    if (visiblePage.current === page) return;
    visiblePage.current = page;
    clearTimeout(scrollEndTimer.current);
    scroller.current?.scrollTo({ x: page * width, animated: true });
  }, [page, width]);

  useEffect(() => {
    // Without a delay, Android would scroll before the pages have their new width.
    const timer = setTimeout(
      () => scroller.current?.scrollTo({ x: visiblePage.current * width, animated: false }),
      SCROLL_END_DELAY_MS / 2,
    );
    return () => clearTimeout(timer);
  }, [width]);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    onMove?.(position);
    clearTimeout(scrollEndTimer.current);
    scrollEndTimer.current = setTimeout(() => {
      visiblePage.current = Math.round(position);
      if (visiblePage.current !== page) onChange(visiblePage.current);
    }, SCROLL_END_DELAY_MS);
  };

  return (
    <ScrollView
      ref={scroller}
      tabIndex={tabIndex}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={followScroll}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={style}
    >
      {pages.map((content, index) => (
        <View key={index} style={{ width, height: '100%' }} {...(index !== page && unreachableProps)}>
          {content}
        </View>
      ))}
    </ScrollView>
  );
}
