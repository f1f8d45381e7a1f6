/*
 * Draws a phone icon beside a text, as one row that dials when pressed. The row does not derive
 * one from the other: `text` is for reading and `number` goes to `llamar`, so the caller must keep
 * them in agreement.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Icon, IconTypes, RegularIcons } from '@/design-system';
import { pressOnEnter } from '@/design-system/pressOnKey';

import { llamar } from '../buttons';
import { colores, estilosGenerales } from '../ui';
import { MessageText } from './MessageText';

interface CallRowProps {
  text: string;
  number: string;
}

export function CallRow({ text, number }: CallRowProps) {
  // Shared by the press and `pressOnEnter`, so that both dial the same number.
  const call = () => llamar(number);
  return (
    <Pressable
      role="link"
      onPress={call}
      {...pressOnEnter(call)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name={RegularIcons.Phone} type={IconTypes.regular} width={22} height={22} fill={BLUE} />
      <MessageText style={styles.number}>{text}</MessageText>
    </Pressable>
  );
}

const BLUE = colores.coloresPrimarios.azulArvelia3;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  pressed: { opacity: 0.6 },
  number: { ...estilosGenerales.RobotoBold, flexShrink: 1, color: BLUE },
});
