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
  /** The page that is in front, or on its way there. */
  page: number;
  /** A swipe has come to rest. */
  onChange: (page: number) => void;
  /** Told where the scroll is, in pages. */
  onMove?: (position: number) => void;
  /** Of `keyboardScrollProps`. */
  tabIndex?: 0;
  style?: StyleProp<ViewStyle>;
}

/** No report for this long means that the scroll has come to rest; not every platform says so itself. */
const REST = 100;

/** For screen readers, and in a browser also for the keyboard. */
const unreachable = { 'aria-hidden': true, inert: true } as object;

/** Pages as wide as their place, to swipe through. Only the one in front can be reached otherwise. */
export function Pager({ pages, page, onChange, onMove, tabIndex, style }: PagerProps) {
  // React Native itself hears late of an app that changes its size.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const scroller = useRef<ScrollView>(null);
  const shown = useRef(page);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(rest.current), []);

  useEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    clearTimeout(rest.current);
    scroller.current?.scrollTo({ x: page * width, animated: true });
  }, [page, width]);

  useEffect(() => {
    // Android scrolls before it has drawn the pages in their new width.
    const timer = setTimeout(() => scroller.current?.scrollTo({ x: shown.current * width, animated: false }), REST / 2);
    return () => clearTimeout(timer);
  }, [width]);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    onMove?.(position);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      shown.current = Math.round(position);
      if (shown.current !== page) onChange(shown.current);
    }, REST);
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
        <View key={index} style={{ width, height: '100%' }} {...(index !== page && unreachable)}>
          {content}
        </View>
      ))}
    </ScrollView>
  );
}
