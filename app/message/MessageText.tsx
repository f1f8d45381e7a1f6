/*
 * Sets the look that texts in messages share, and draws texts with bold parts in it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { estilosGenerales } from '../ui';
import { formatText } from './formatText';

/**
 * The caller's `style` comes last in the list and so wins over the shared look.
 */
export function MessageText({ style, ...others }: ComponentProps<typeof Text>) {
  return <Text variant={VariantText.h4} style={[estilosGenerales.robotoRegular, styles.text, style]} {...others} />;
}

/**
 * The segments are nested in one text, so they wrap together as a single paragraph.
 */
export function FormattedText({ text }: { text: string }) {
  return (
    <MessageText>
      {formatText(text).map((segment, index) => (
        <MessageText key={index} style={segment.bold && estilosGenerales.RobotoBold}>
          {segment.text}
        </MessageText>
      ))}
    </MessageText>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 23 },
});
