/*
 * Puts a screen's content in a scroller that makes room for the keyboard and for the bottom inset.
 * Through `ScrollToContext`, a component inside can bring one of its views to the top of the
 * screen.
 */
import { createContext, use, useRef } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, type View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { estilosGenerales } from './estilosGenerales';

/**
 * The default does nothing, so components can call it outside a `ScreenContent` too.
 */
export const ScrollToContext = createContext((_part: View) => {});

export function ScreenContent({ contentContainerStyle, children, ...others }: ScrollViewProps) {
  const insets = use(SafeAreaInsetsContext);
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null!);

  // Measures against the content, not the visible area, so the result doesn't depend on the
  // current scroll position. A part at 300 scrolls to 300 - 16 = 284, which leaves a small space
  // above it.
  const scrollTo = (part: View) =>
    part.measureLayout(content.current, (_x, y) => scroller.current?.scrollTo({ y: y - MARGIN }));

  return (
    // On iOS, the `ScrollView` makes room for the keyboard itself, and scrolls to the focused field.
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS !== 'ios'} style={estilosGenerales.flex}>
      <ScrollView
        ref={scroller}
        innerViewRef={content}
        automaticallyAdjustKeyboardInsets
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[{ paddingBottom: insets?.bottom }, contentContainerStyle]}
        {...others}
      >
        <ScrollToContext value={scrollTo}>{children}</ScrollToContext>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const MARGIN = 16;
