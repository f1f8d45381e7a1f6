/*
 * Shows the text below a field: the error if there is one, otherwise the help. A new error is also
 * scrolled into view.
 */
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type ColorValue, Platform, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { announce } from '@/platform/announce';

import { ScrollIntoViewContext } from '../message';

interface FieldMessageProps {
  id: string;
  error: string;
  help?: string;
  color: ColorValue;
}

export function FieldMessage({ id, error, help = '', color }: FieldMessageProps) {
  const line = useRef<View>(null);
  // As an effect event, a changed context function does not run the effect again, which would
  // scroll to an old error.
  const scrollIntoView = useEffectEvent(use(ScrollIntoViewContext));

  useEffect(() => {
    if (!error) return;
    scrollIntoView(line.current);
    // On Android and in browsers, the text is a live region, which announces errors itself.
    if (Platform.OS === 'ios') announce(error);
  }, [error]);

  const text = (error || help).trim();
  // The view stays mounted without text, so the field's `aria-describedby` keeps its target and
  // the live region exists before an error appears in it.
  return (
    <View ref={line} id={id} aria-live="polite">
      {text !== '' && <Text style={[styles.text, { color }]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingTop: 4, fontSize: 13, lineHeight: 17 },
});
