import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type ColorValue, Platform, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { announce } from '@/platform/announce';

import { ScrollIntoViewContext } from '../message';

interface FieldMessageProps {
  /** The field names it as its description. */
  id: string;
  error: string;
  /** Shown while there is no error. */
  help?: string;
  color: ColorValue;
}

/** The line under a field. An error is read out as soon as it appears, and a dialog scrolls to it. */
export function FieldMessage({ id, error, help = '', color }: FieldMessageProps) {
  const line = useRef<View>(null);
  const bringToSight = useEffectEvent(use(ScrollIntoViewContext));

  useEffect(() => {
    if (!error) return;
    bringToSight(line.current);
    // The other platforms follow the live region.
    if (Platform.OS === 'ios') announce(error);
  }, [error]);

  const text = (error || help).trim();
  return (
    <View ref={line} id={id} aria-live="polite">
      {text !== '' && <Text style={[styles.text, { color }]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingTop: 4, fontSize: 13, lineHeight: 17 },
});
