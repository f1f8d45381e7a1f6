/*
 * Shows a text and below it the insurer's phone number as a row to press. What is dialled comes
 * from `numberToDial`, whatever the row displays.
 */
import { StyleSheet, View } from 'react-native';

import { parameter, type StringConstants } from '@/core/store';

import { numberToDial } from '../buttons';
import { estilosGenerales } from '../ui';
import { CallRow } from './CallRow';
import { MessageText } from './MessageText';

interface BodyLlamadaModalProps {
  textBody: string;
  /** Shown instead of the insurer's number, which a press still dials. */
  num?: string;
  stringConstants?: StringConstants;
}

export function BodyLlamadaModal({ textBody, num, stringConstants }: BodyLlamadaModalProps) {
  const line = parameter('NUM_ARVELIA', stringConstants);
  // The row sets `line` apart from what `numberToDial` puts before it: with line "6000", "0186000"
  // would read "018 6000". If nothing stands before it, `trim` removes the space again.
  const number = numberToDial(line, stringConstants);
  return (
    <View style={styles.column}>
      <MessageText>{textBody}</MessageText>
      <View>
        <MessageText style={estilosGenerales.RobotoBold}>
          {parameter('MSG_LINEA_ATENCION_BOGOTA', stringConstants)}
        </MessageText>
        <CallRow text={num ?? number.replace(line, ` ${line}`).trim()} number={number} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
});
