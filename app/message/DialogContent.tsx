/*
 * Lets the content of a dialog scroll, and shows a fade-out with a scroll button while more lies
 * below. The scroller's events keep three numbers up to date: the offset, the visible height and
 * the height of the content. From these follow whether the button shows and how far to scroll.
 * Parts of the content can ask through `ScrollIntoViewContext` to be made visible, and the focused
 * field is brought to sight the same way when the dialog shrinks.
 */
import { createContext, type ReactNode, useRef, useState } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';

import { Icon, IconTypes } from '@/design-system';
import { keyboardScrollProps } from '@/design-system/keyboardScrollProps';
import { PressArea } from '@/design-system/PressArea';
import { LinearGradient } from '@/platform/LinearGradient';

import { colores, useTimers } from '../ui';

/**
 * Asks for `measureLayout` alone, so that a focused text field fits as well as a `View`. It is
 * null when no field has the focus.
 */
type Measurable = Pick<View, 'measureLayout'> | null;

/** Scrolls the dialog until a part of its content is visible. Does nothing outside a dialog. */
export const ScrollIntoViewContext = createContext((_part: Measurable) => {});

interface DialogContentProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function DialogContent({ children, style }: DialogContentProps) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [top, setTop] = useState(0);
  const [height, setHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  const { delayOnIos } = useTimers();
  // The last `MARGIN` of the content is padding, which is not worth a button. With 300 visible of
  // 500, the button shows up to offset 174 and is gone from 175.
  const hasMore = top + height < wholeHeight - MARGIN;

  // The scroll button goes to `top + height - 2 * FADE_HEIGHT`. From 0 with 300 visible that is
  // 184, so what began to fade at 242 then stands 58 below the upper edge, and no line is skipped.
  const scrollTo = (y: number) => scroller.current?.scrollTo({ y });

  const scrollIntoView = (part: Measurable, visibleHeight = height) => {
    if (!part || !content.current) return;
    // Measured against the content and not the window, `y` is itself a scroll offset and does not
    // change as the dialog scrolls.
    part.measureLayout(content.current, (_x, y, _width, partHeight) => {
      // The least offset that shows the part's lower edge above the fade-out. A part of 40 at 400,
      // with 300 visible, needs 400 + 40 + 58 - 300 = 198. From offset 0 the dialog scrolls there,
      // and from 250 it stays, as the part is in sight.
      const lowest = y + partHeight + FADE_HEIGHT - visibleHeight;
      if (y < top) scrollTo(y);
      else if (lowest > top) scrollTo(lowest);
    });
  };

  // Goes on only when the dialog has become lower. The first layout ends early, as `height` is
  // still 0. `next` is handed to `scrollIntoView` because `height` keeps its old value in this
  // closure, even after `setHeight`.
  const resize = (next: number) => {
    setHeight(next);
    if (next >= height || Platform.OS === 'web') return;
    // The keyboard has opened and may cover the focused field. Browsers scroll to that field themselves.
    delayOnIos(() => scrollIntoView(TextInput.State.currentlyFocusedInput(), next), IOS_KEYBOARD_DELAY_MS);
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
          <ScrollIntoViewContext value={scrollIntoView}>{children}</ScrollIntoViewContext>
        </View>
      </ScrollView>
      {hasMore && (
        <View style={styles.foot}>
          <LinearGradient colors={['#ffffff00', '#ffffff']} style={styles.fading} />
          <PressArea hitSlop={8} onPress={() => scrollTo(top + height - 2 * FADE_HEIGHT)} style={styles.more}>
            <Icon name="ChevronDown" type={IconTypes.regular} width={24} height={24} fill="#fff" />
          </PressArea>
        </View>
      )}
    </View>
  );
}

const MARGIN = 25;
/** How long the iOS keyboard takes to open. Until then, the dialog can't scroll further than before. */
const IOS_KEYBOARD_DELAY_MS = 300;
/** Content behind the fade-out counts as hidden. */
const FADE_HEIGHT = 58;

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  content: { paddingVertical: MARGIN },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: FADE_HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    // Keeps the button near the corner, so that it covers little text.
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
