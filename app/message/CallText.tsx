import { type GestureResponderEvent, Platform, StyleSheet, Text, type TextProps } from 'react-native';

import { colores, estilosGenerales } from '../look';
import { callAddress, llamar } from './llamar';
import { MessageText } from './MessageText';

interface CallTextProps {
  text: string;
  /** A line of the insurer. It becomes a link where the text names it, and else follows the text. */
  line: string;
  /** What the link dials. */
  number: string;
}

export function CallText({ text, line, number }: CallTextProps) {
  const [before = '', ...after] = text.split(line);
  // In a browser the keyboard can follow an address only.
  const address = Platform.OS === 'web' && ({ href: callAddress(number) } as TextProps);
  const call = (event?: GestureResponderEvent) => {
    event?.preventDefault();
    llamar(number);
  };
  return (
    <MessageText>
      {before.replace(/\S$/, '$& ')}
      <Text role="link" style={styles.line} onPress={call} {...address}>
        {line}
      </Text>
      {after.join(line)}
    </MessageText>
  );
}

const styles = StyleSheet.create({
  line: { ...estilosGenerales.RobotoBold, color: colores.coloresPrimarios.azulArvelia3 },
});
