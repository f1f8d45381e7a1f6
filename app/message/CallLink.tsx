/*
 * Draws a phone number as a link within a text. A press dials what `numberToDial` makes of it,
 * while the text keeps showing `line` as given.
 */
import { type GestureResponderEvent, Platform, StyleSheet, type TextProps } from 'react-native';

import type { StringConstants } from '@/core/store';

import { llamar, numberToDial, telUrl } from '../buttons';
import { colores, estilosGenerales } from '../ui';
import { MessageText } from './MessageText';

export interface CallLinkProps {
  /** A phone number of the insurer. */
  line: string;
  stringConstants?: StringConstants;
}

export function CallLink({ line, stringConstants }: CallLinkProps) {
  const number = numberToDial(line, stringConstants);
  // In browsers, the keyboard can only activate links with a URL.
  const linkProps = Platform.OS === 'web' && ({ href: telUrl(number) } as TextProps);
  // In a browser the link also has an `href`. `preventDefault` keeps the browser from following
  // it, so that one press does not start the call twice.
  const call = (event?: GestureResponderEvent) => {
    event?.preventDefault();
    llamar(number);
  };
  return (
    <MessageText role="link" style={styles.line} onPress={call} {...linkProps}>
      {line}
    </MessageText>
  );
}

const styles = StyleSheet.create({
  line: { ...estilosGenerales.RobotoBold, color: colores.coloresPrimarios.azulArvelia3 },
});
