import { StyleSheet, View } from 'react-native';

import { parameter, type StringConstants } from '@/core/store';

import { numberToDial } from '../buttons';
import { estilosGenerales } from '../ui';
import { CallRow } from './CallRow';
import { MessageText } from './MessageText';

interface BodyLlamadaModalProps {
  textBody: string;
  /** The number as it is shown, if not as "601 5550100". A press dials the insurer's line, whatever stands here. */
  num?: string;
  stringConstants?: StringConstants;
}

/** The content of the messages that refuse a section and give a line to call. */
export function BodyLlamadaModal({ textBody, num, stringConstants }: BodyLlamadaModalProps) {
  const line = parameter('NUM_ARVELIA', stringConstants);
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
