import { createContext, type ReactNode, useRef, useState } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';

import { Icon, IconTypes } from '@/design-system';
import { keyboardScrollProps } from '@/design-system/keyboardScrollProps';
import { PressArea } from '@/design-system/PressArea';
import { LinearGradient } from '@/platform/LinearGradient';

import { colores, useTimers } from '../ui';

type Measured = Pick<View, 'measureLayout'> | null;

/** Scrolls the dialog until a part of its content is in sight. Outside of a dialog it does nothing. */
export const ScrollIntoViewContext = createContext((_part: Measured) => {});

interface DialogContentProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What a dialog shows above its buttons. Where that is too much for the window, it scrolls, and says so. */
export function DialogContent({ children, style }: DialogContentProps) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [top, setTop] = useState(0);
  const [height, setHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  const { delayOnIos } = useTimers();
  const hasMore = top + height < wholeHeight - MARGIN;

  const scrollTo = (y: number) => scroller.current?.scrollTo({ y });

  const bringToSight = (part: Measured, visibleHeight = height) => {
    if (!part || !content.current) return;
    part.measureLayout(content.current, (_x, y, _width, partHeight) => {
      const lowest = y + partHeight + FOOT - visibleHeight;
      if (y < top) scrollTo(y);
      else if (lowest > top) scrollTo(lowest);
    });
  };

  const resize = (next: number) => {
    setHeight(next);
    if (next >= height || Platform.OS === 'web') return;
    // The keyboard has come, perhaps over the field that is written in. Browsers see to that themselves.
    delayOnIos(() => bringToSight(TextInput.State.currentlyFocusedInput(), next), SHRINKING);
  };

  return (
    <View style={styles.body}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        bounces={false}
        {...keyboardScrollProps(wholeHeight > height)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setTop(nativeEvent.contentOffset.y)}
        onLayout={({ nativeEvent }) => resize(nativeEvent.layout.height)}
        onContentSizeChange={(_width, next) => setWholeHeight(next)}
      >
        <View ref={content} style={[styles.content, style]}>
          <ScrollIntoViewContext value={bringToSight}>{children}</ScrollIntoViewContext>
        </View>
      </ScrollView>
      {hasMore && (
        <View style={styles.foot}>
          <LinearGradient colors={['#ffffff00', '#ffffff']} style={styles.fading} />
          <PressArea hitSlop={8} onPress={() => scrollTo(top + height - 2 * FOOT)} style={styles.more}>
            <Icon name="ChevronDown" type={IconTypes.regular} width={24} height={24} fill="#fff" />
          </PressArea>
        </View>
      )}
    </View>
  );
}

const MARGIN = 25;
/** An iPhone's keyboard takes so long to come, in milliseconds. Until then the dialog scrolls no further than before. */
const SHRINKING = 300;
/** What lies under the foot counts as hidden. */
const FOOT = 58;

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  content: { paddingVertical: MARGIN },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: FOOT,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    // Over as little of the text as can be.
    padding: 6,
    pointerEvents: 'box-none',
  },
  fading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  more: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colores.coloresPrimarios.azulArvelia3,
  },
});
