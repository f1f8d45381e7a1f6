import { useEffect } from 'react';
import { AccessibilityInfo, type ColorValue, Platform, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

interface FieldMessageProps {
  /** The field names it as its description. */
  id: string;
  error: string;
  /** Shown while there is no error. */
  help?: string;
  color: ColorValue;
}

/** The line under a field. An error is read out as soon as it appears. */
export function FieldMessage({ id, error, help = '', color }: FieldMessageProps) {
  useEffect(() => {
    // The other platforms follow the live region.
    if (error && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibilityWithOptions(error, { queue: true });
  }, [error]);

  const text = (error || help).trim();
  return (
    <View id={id} aria-live="polite">
      {text !== '' && <Text style={[styles.text, { color }]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingTop: 4, fontSize: 13, lineHeight: 17 },
});
