/*
 * Shows the help text around two phone lines, a local and a national one, with each heading in
 * bold above a row that dials. All texts and numbers come from the string constants passed in.
 */
import { StyleSheet, View } from 'react-native';

import { numberToDial } from '@/app/buttons';
import { CallRow, MessageText } from '@/app/message';
import { useParameters } from '@/app/screen';
import { estilosGenerales } from '@/app/ui';
import type { ParameterName, StringConstants } from '@/core/store';

/** The phone numbers to call if the insurer has the wrong contact details. */
export function LlamarTrabenza({ stringConstants }: { stringConstants: StringConstants }) {
  const parameter = useParameters(stringConstants);

  const line = (heading: ParameterName, name: ParameterName) => {
    const number = parameter(name);
    // The dialled form can have a prefix before the stored number. Putting a space in front of the
    // stored part makes "6015550100" read "601 5550100"; if no prefix was added, the space comes
    // first and `trim` drops it.
    const dialled = numberToDial(number, stringConstants);
    return (
      <View>
        <MessageText style={estilosGenerales.RobotoBold}>{parameter(heading)}</MessageText>
        <CallRow text={dialled.replace(number, ` ${number}`).trim()} number={dialled} />
      </View>
    );
  };

  return (
    <View style={styles.column}>
      <MessageText>{parameter('MSG_DATOS_NO_COINCIDEN')}</MessageText>
      {line('MSG_LINEA_ATENCION_BOGOTA', 'TXT_CONTACTANOS_TELEFONO_1')}
      {line('MSG_LINEA_ATENCION_NACIONAL', 'TXT_CONTACTANOS_TELEFONO_2')}
      <MessageText>{parameter('MSG_ACERCATE_A_OFICINAS')}</MessageText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
});
